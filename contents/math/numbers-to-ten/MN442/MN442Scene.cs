namespace Tovana.Contents.Math.MN442;

/// <summary>A bar with juice and ice cream: one more, one less.</summary>
public sealed class MN442Scene : Lecture
{
    private const int Cups = 5;
    private const float Apart = 262, CupsY = -210;

    private static readonly (int Start, int Answer, bool AreCones, uint Color, Backdrop Where, string Question, string Result)[] s_rounds =
    [
        (2, 3, false, 0xF2A22E, Backdrops.Cafe, MN442_SoundKey.stage_start_nar_2, MN442_SoundKey.stage_clear_nar_1),
        (3, 2, false, 0xE8503A, Backdrops.Kitchen, MN442_SoundKey.stage_start_nar_3, MN442_SoundKey.stage_clear_nar_3),
        (3, 4, true, 0xF4A6C0, Backdrops.AmusementPark, MN442_SoundKey.stage_start_nar_4, MN442_SoundKey.stage_clear_nar_5),
        (2, 1, true, 0x9B7BE0, Backdrops.Sea, MN442_SoundKey.stage_start_nar_5, MN442_SoundKey.stage_clear_nar_7),
        (4, 5, false, 0x5DB84E, Backdrops.Garden, MN442_SoundKey.stage_start_nar_6, MN442_SoundKey.stage_clear_nar_9),
        (5, 4, true, 0xF7DF9B, Backdrops.Street, MN442_SoundKey.stage_start_nar_7, MN442_SoundKey.stage_clear_nar_11),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD0A8));
        foreach (var round in s_rounds)
            scene.Stage<MN442_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.start, stage.answer, stage.question, stage.result) = (round.Start, round.Answer, round.Question, round.Result);
                (stage.pouring, stage.filled) = round.AreCones ? (MN442_SoundKey.creandrop, MN442_SoundKey.creamObject) : (MN442_SoundKey.waterdrop, MN442_SoundKey.juiceObject);
                stage.Node.AddTabletop(Color.Rgb(0xE3AE72), order: 8, edge: -330);
                var places = Arrange.Row(Cups, Apart);
                stage.cups = [.. places.Select((at, i) => Cup(stage.Node, i + 1, round.AreCones, Color.Rgb(round.Color), at + new Vector2(0, CupsY)))];
                stage.Node.Picture(s_rail, new(0, 272), 26, order: 25);
                stage.machine = stage.Node.Picture(Vessels.Machine, places[round.Start - 1] + new Vector2(0, CupsY + MN442_Stage.MachineAbove), 300, order: 30).Node.Add<LoosePiece>();
                stage.machine.Node.Name = "machine";
                // It hangs on its rail, which goes on beyond the outermost cups.
                stage.machine.Within = new(places[0].X - MN442_Stage.Aside, CupsY + MN442_Stage.MachineAbove, places[^1].X - places[0].X + (2 * MN442_Stage.Aside), 0);
                var isMore = round.Answer > round.Start;
                stage.arrow = stage.Node.Picture(Pictures.Get(isMore ? "right-arrow" : "left-arrow"), places[round.Start - 1] + new Vector2(isMore ? 190 : -190, 130), 120, order: 26).Node;
            });
    }

    private static MN442_Cup Cup(Node stage, int number, bool isCone, Color color, Vector2 at)
    {
        var cup = new Node($"cup {number}", stage) { LocalPosition = new(at, 0) };
        cup.Area(new(230, 700), new(0, 190));
        var place = cup.Add<DropPlace>(static place => place.Swelling = 1.1f);
        return cup.Add<MN442_Cup>(own =>
        {
            (own.number, own.place) = (number, place);
            BrightEdge.Add(cup, look: cup.Picture(Vessels.Make(isCone, color, 0), default, Vessels.Height, order: 10));
            own.full = cup.Picture(Vessels.Make(isCone, color, number), default, Vessels.Height, order: 11).Node;
            var card = Things.Card("", Color.White, 104, 104);
            cup.Picture(card, new(0, -190), order: 12);
            own.digit = cup.Words($"{number}", new(0, -187), 84, Colors.Ink, order: 13);
        });
    }

    private static readonly Picture s_rail = Picture.Draw("rail", 2400, 26, static p => p.Fill(Shape.Box(Rect.Around(default, new(2400, 22)), 11), Color.Rgb(0x8A93A8)));
}
