using Tovana.Contents.Math.MO406.Scripts;
using Tovana.Contents.Math.Sharing;

namespace Tovana.Contents.Math.MO406;

/// <summary>Six trips on two ice floes, from morning to night. Some animals stand on the left floe, the others wait before the igloo.</summary>
public sealed class MO406Scene : Lecture
{
    private const float FloeX = 395, FloeY = -75, FloeWidth = 640, AnimalHeight = 210, Apart = 186, SignY = 320;

    private static readonly (Daytime Time, string Animal, int Left, int Right, string Task, string Sum)[] s_rounds =
    [
        (Daytime.Day, "penguin", 1, 1, MO406_SoundKey.stage_number_nar_1, MO406_SoundKey.stage_clear_nar_1),
        (Daytime.Day, "seal", 1, 2, MO406_SoundKey.stage_number_nar_2, MO406_SoundKey.stage_clear_nar_2),
        (Daytime.Evening, "penguin", 1, 3, MO406_SoundKey.stage_number_nar_3, MO406_SoundKey.stage_clear_nar_3),
        (Daytime.Evening, "seal", 2, 1, MO406_SoundKey.stage_number_nar_2, MO406_SoundKey.stage_clear_nar_4),
        (Daytime.Night, "penguin", 2, 2, MO406_SoundKey.stage_number_nar_3, MO406_SoundKey.stage_clear_nar_5),
        (Daytime.Night, "seal", 3, 1, MO406_SoundKey.stage_number_nar_3, MO406_SoundKey.stage_clear_nar_6),
    ];

    public override IEnumerable<int> Numbers => [2, 3, 4];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xD7F0FA));
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<MO406_Stage>(stage =>
            {
                Backdrops.IceFloes.At(round.Time).AddTo(stage.Node);
                (stage.opening, stage.task, stage.sum) = (i == 0 ? MO406_SoundKey.stage_start_nar_1 : i == 1 ? MO406_SoundKey.stage_start_nar_2 : "", round.Task, round.Sum);
                var animal = round.Animal == "penguin" ? Animals.Get("penguin") : s_seal;
                stage.leftFloe = Floe(stage.Node, -FloeX);
                stage.travellers = [.. Arrange.Row(round.Left, Apart).Select(at => Animal(stage.leftFloe, animal, at))];
                stage.leftSign = Share.Sign(stage.leftFloe, $"{round.Left}", new(0, SignY), order: 40).Node.Parent!;
                stage.shares = [Goal(stage.Node, round.Left, round.Right)];
                stage.total = Share.Sign(stage.Node, $"{round.Left + round.Right}", new(0, 300), order: 40, size: 200).Node.Parent!;
                stage.Node.Picture(s_igloo, new(-640, -345), s_igloo.Size.Y, order: 12);
                stage.pieces = [.. Enumerable.Range(1, round.Right).Select(number => Guest(stage.Node, animal, $"{round.Animal} {number}"))];
            });
    }

    private static readonly SkeletonData s_seal = Rigs.Animal(Pictures.Get("seal"), 172);

    private static Node Floe(Node stage, float x)
    {
        var floe = new Node(x < 0 ? "left floe" : "right floe", stage) { LocalPosition = new(x, FloeY, 0) };
        var ice = Things.IceFloe(FloeWidth);
        floe.Picture(ice, new(0, -20), ice.Size.Y, order: 10);
        return floe;
    }

    private static SkeletonRenderer Animal(Node parent, SkeletonData animal, Vector2 at) =>
        parent.Figure(animal, at, animal == s_seal ? 1 : AnimalHeight / animal.Bounds.Height, order: 20);

    private static Share Goal(Node stage, int before, int count)
    {
        var floe = Floe(stage, FloeX);
        floe.Area(new(FloeWidth, 420), new(0, 90));
        return floe.Add<Share>(share =>
        {
            share.before = before;
            share.number = Share.Sign(floe, $"{count}", new(0, SignY), order: 40);
            share.sign = share.number.Node.Parent!;
            var spots = Arrange.Row(count, Apart);
            foreach (var spot in spots)
                floe.Picture(s_place, spot, s_place.Size.Y, order: 11);
            share.place = floe.Add<DropPlace>(place => (place.Room, place.Spot) = (count, i => spots[System.Math.Min(i, count - 1)]));
        });
    }

    private static LoosePiece Guest(Node stage, SkeletonData animal, string name)
    {
        var guest = new Node(name, stage) { LocalPosition = new(-345, -437, 0) };
        Animal(guest, animal, default);
        guest.Area(new(190, AnimalHeight), new(0, AnimalHeight / 2));
        return guest.Add<LoosePiece>();
    }

    private static readonly Picture s_place = Picture.Draw("place on the ice", 150, 44, static p =>
        p.Fill(Shape.Ellipse(new(-75, -22, 150, 44)), Color.Rgb(0x8CC8E6)));

    private static readonly Picture s_igloo = Picture.Draw("igloo", 420, 260, static p =>
    {
        var (snow, joint) = (Color.Rgb(0xF4FBFF), Color.Rgb(0xB9D9E8));
        var dome = Shape.Pie(new(0, -120), 200, 0, 180);
        p.Fill(dome, snow);
        p.Within(dome, p =>
        {
            for (var row = 0; row < 4; row++)
            {
                var y = -120 + (row * 52);
                p.Fill(Shape.Box(new(-210, y + 48, 420, 6)), joint);
                for (var x = -210 + (row % 2 * 45); x < 210; x += 90)
                    p.Fill(Shape.Box(new(x, y, 6, 50)), joint);
            }
        });
        p.Fill(Shape.Pie(new(60, -120), 92, 0, 180), joint);
        p.Fill(Shape.Pie(new(60, -120), 70, 0, 180), Color.Rgb(0x4E7C99));
    });
}
