namespace Tovana.Contents.Math.MS416;

/// <summary>On the way to the castle, doors open only for shapes that look the same after half a turn.</summary>
public sealed class MS416Scene : Lecture
{
    private const float HeroX = -560, TurnX = -150, DoorX = 390, Radius = 178, Post = 330;

    private static (Backdrop Where, TurnShape Shape, Color Wall, Color Wood, Opening Opening, string[] Appear, string Fits, string Creaks, string Opens, string Thanks)[] Rounds =>
    [
        (Backdrops.Garden.In(Season.Spring), TurnShape.Leaning, Color.Rgb(0x6FA65B), Colors.Wood, Opening.Fades,
            [MS416_SoundKey.kr_ms416_na4_01, MS416_SoundKey.kr_ms416_na4_02], MS416_SoundKey.kr_ms416_na4_05, MS416_SoundKey.c0562_go_2_1, MS416_SoundKey.kr_ms416_na4_06, MS416_SoundKey.kr_ms416_po_03_01),
        (Backdrops.Mountainside, TurnShape.LetterS, Color.Rgb(0x9B97A8), Color.Rgb(0x8C6BB5), Opening.Slides,
            [MS416_SoundKey.kr_ms416_po_04], MS416_SoundKey.kr_ms416_na4_05, MS416_SoundKey.ld406_01_grass_02, MS416_SoundKey.kr_ms416_na4_07, MS416_SoundKey.kr_ms416_po_03_02),
        (Backdrops.Castle, TurnShape.Heart, Color.Rgb(0xC3B4C9), Color.Rgb(0xE39AB8), Opening.StaysShut,
            [MS416_SoundKey.kr_ms416_po_05], MS416_SoundKey.kr_ms416_na4_08, MS416_SoundKey.c0263_11_blockfail, MS416_SoundKey.kr_ms416_na4_09, MS416_SoundKey.kr_ms416_po_01_01),
        (Backdrops.Castle.At(Daytime.Evening), TurnShape.Hexagon, Color.Rgb(0xC3B4C9), Color.Rgb(0xE0A94B), Opening.Slides,
            [MS416_SoundKey.kr_ms416_po_07], MS416_SoundKey.kr_ms416_na4_05, MS416_SoundKey.ms605_wood_drag_01, MS416_SoundKey.kr_ms416_na4_10, MS416_SoundKey.kr_ms416_po_08_03),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xE8C79A));
        scene.Stage<MS416_IntroStage>(static stage =>
        {
            var place = Backdrops.Street.In(Season.Spring);
            place.AddTo(stage.Node);
            stage.hero = stage.Node.Figure(Cast.Vezez, new(0, place.Where(Place.Ground).Bottom), 1.9f, order: 10);
            stage.hero.Hold(Pictures.Get("love letter"), 130);
        });
        foreach (var (i, round) in Rounds.Index())
            scene.Stage<MS416_UIStage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                var ground = round.Where.Where(Place.Ground).Bottom;
                stage.hero = stage.Node.Figure(Cast.Vezez, new(HeroX, ground), 1.2f, order: 30);
                stage.door = HoleDoor.Add(stage.Node, new(DoorX, ground), round.Shape, round.Wall, round.Wood);
                stage.door.opening = round.Opening;
                if (i == Rounds.Length - 1)
                    stage.door.behind = AddParty(stage.Node, ground);
                AddTurning(stage, round.Shape, new(TurnX, ground + Post));
                (stage.appear, stage.fits, stage.creaks, stage.opens, stage.thanks) = (round.Appear, round.Fits, round.Creaks, round.Opens, round.Thanks);
                stage.fXStageClear360 = stage.Node.Effect(Particles.Stars);
            });
    }

    /// <summary>The shape in a ring on a post, and a trace of how it stands.</summary>
    private static void AddTurning(MS416_UIStage stage, TurnShape shape, Vector2 at)
    {
        stage.Node.Picture(Stand, at - new Vector2(0, Post / 2), Post, order: 34);
        stage.Node.Picture(Disc, at, 2 * Radius, order: 35);
        stage.rotator = stage.Node.TurnRing(at, Radius, Colors.Purple, order: 38);
        stage.Node.Picture(shape.ToTrace(), at, TurnShape.Size, order: 36);
        stage.piece = stage.rotator.Node.Picture(shape.ToPicture(), default, TurnShape.Size, order: 40).Node;
    }

    private static Node AddParty(Node stage, float ground)
    {
        var party = new Node("party", stage) { LocalPosition = new(DoorX, ground, 0) };
        party.Figure(Guests.Get("princess"), new(-40, 0), 0.95f, HoleDoor.BehindOrder);
        party.Picture(Pictures.Get("unlit birthday cake"), new(80, 70), 140, HoleDoor.BehindOrder + 1);
        return party;
    }

    private static Picture Stand { get; } = Picture.Draw("stand of a wheel", 420, Post, static p =>
    {
        p.Solid(Craft.Box(0, 0, 40, Post - 8, 8), Colors.Wood, 6);
        p.Solid(Craft.Box(0, (-Post / 2) + 20, 220, 36, 14), Colors.Wood.Darker(0.1f), 8);
    });

    private static Picture Disc { get; } = Picture.Draw("disc of a wheel", 2 * Radius, 2 * Radius, static p => p.Fill(Shape.Circle(Radius), Color.Rgb(0xFFF3DC)));
}
