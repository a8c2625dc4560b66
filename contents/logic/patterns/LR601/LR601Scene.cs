namespace Tovana.Contents.Logic.LR601;

/// <summary>A winter's day on which grandmother knits, in one room after the other. Five scarves aren't ready yet.</summary>
public sealed class LR601Scene : Lecture
{
    private const float ScarfAt = -195, PiecesAt = -410, PiecesApart = 240, Feet = -190;

    private static readonly Color[] s_patches = [Colors.Cream, Color.Rgb(0x4A5FA8), Color.Rgb(0xF7C8D6)];

    /// <summary>The motifs of the kinds A, B and C, and the pieces from which the child chooses.</summary>
    private static readonly (Backdrop Where, string Friend, Color Wool, string[] Motifs, string Rule, string Pieces, string Told, string Fail, string Clear, string Thanks)[] s_rounds =
    [
        (Backdrops.Room, "rabbit", Color.Rgb(0x8FC7F0), ["red heart", "star"], "ABAbAB", "AB", LR601_SoundKey.intro0, LR601_SoundKey.fail0, LR601_SoundKey.hero_stageclear0, LR601_SoundKey.thanks0),
        (Backdrops.Kitchen, "dog", Color.Rgb(0xF2705C), ["snowflake", "crescent moon"], "AABAaB", "AB", LR601_SoundKey.row1, LR601_SoundKey.fail1, LR601_SoundKey.hero_stageclear1, LR601_SoundKey.thanks1),
        (Backdrops.ToyRoom, "cat", Color.Rgb(0x7CC9A0), ["tulip", "maple leaf", "sun"], "ABCABc", "ABC", LR601_SoundKey.row2, LR601_SoundKey.fail2, LR601_SoundKey.hero_stageclear2, LR601_SoundKey.thanks2),
        (Backdrops.Cafe, "bear", Color.Rgb(0xE9A23B), ["evergreen tree", "glowing star"], "ABaBAb", "AB", LR601_SoundKey.row3, LR601_SoundKey.fail3, LR601_SoundKey.hero_stageclear3, LR601_SoundKey.thanks3),
        (Backdrops.Room.At(Daytime.Night), "robot", Color.Rgb(0xB79BE8), ["droplet", "pink heart"], "ABBAbBAb", "ABB", LR601_SoundKey.row4, LR601_SoundKey.fail4, LR601_SoundKey.hero_stageclear4, LR601_SoundKey.thanks4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, LR601_Main, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC98F6A));
        Furnish(scene.Share);
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<LR601_UIStage>(stage =>
            {
                round.Where.In(Season.Winter).AddTo(stage.Node);
                var look = Guests.LookOf(round.Friend) with { Name = round.Friend };
                stage.friend = stage.Node.Figure(Cast.Of(look), new(430, Feet), size: 1.2f, order: 5);
                stage.dressed = Cast.Of(look with { Scarf = round.Wool });
                stage.end = Knitted.End(round.Wool, [.. round.Rule[..2].Select(kind => Knitted.Square(Pictures.Get(round.Motifs[char.ToUpperInvariant(kind) - 'A']), s_patches[char.ToUpperInvariant(kind) - 'A']))]);
                stage.scarf = new Node("scarf", stage.Node) { LocalPosition = new(0, ScarfAt, 0) };
                stage.scarf.Picture(Knitted.Scarf(round.Rule.Length, round.Wool), default, Knitted.ScarfHeight, order: 15);
                stage.Node.Picture(Pictures.Get("yarn").Tint(round.Wool), new(-590, -410), 190, order: 12);
                stage.row = new(stage.scarf, round.Rule, Arrange.Row(round.Rule.Length, Knitted.Patch), (kind, at) => Patch(stage.scarf, kind, at), new(Knitted.Patch));
                stage.choices = [.. round.Pieces.Zip(Arrange.Row(round.Pieces.Length, PiecesApart), (kind, at) => stage.row.Piece(kind, at + new Vector2(0, PiecesAt - ScarfAt)))];
                stage.choices.ForEach(static piece => BrightEdge.Add(piece));
                stage.useShuffle = true;
                stage.narrations = [LR601_SoundKey.intro1];
                stage.showHandGuideAtAppear = i == 0;
                (stage.told, stage.fail, stage.stageclear, stage.thanks) = (round.Told, round.Fail, round.Clear, round.Thanks);

                Node Patch(Node parent, char kind, Vector2 at) =>
                    parent.Picture(Knitted.Square(Pictures.Get(round.Motifs[kind - 'A']), s_patches[kind - 'A']), at, Knitted.Patch, order: 22).Node;
            });
    }

    private static void Furnish(LR601_Main share)
    {
        share.hero = share.Node.Figure(Guests.Get("grandmother"), new(-430, Feet), size: 1.15f, order: 5);
        share.Node.AddTabletop(Colors.Wood, order: 10);
        (share.fxCorrect, share.fxNote) = (share.Node.Effect(Particles.Stars), share.Node.Effect(Particles.Stars with { Looks = [Pictures.Get("musical note").Tint(Colors.Purple)], Colors = [Color.White], Duration = 1.2f, Rate = 5 }, at: new(-250, 250)));
    }
}
