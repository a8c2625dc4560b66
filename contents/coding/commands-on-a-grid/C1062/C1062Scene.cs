using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Coding.C1062;

/// <summary>Lava glows in the dwarf's mine. The child leads his robot over stones to the ore, with an arrow in each slot.</summary>
public sealed class C1062Scene : CodingScene
{
    private static readonly Color s_dark = Color.Rgb(0x5A3A3A);

    private IReadOnlyList<OreSite> Sites => field ??=
    [
        new(Color.Rgb(0xE08A50), Color.Rgb(0x7A6A78), Colors.Purple, Pictures.Get("teapot"), Right, Right, Right) { Task = C1062_SoundKey.kr_c_3_na_20_02, Clear = C1062_SoundKey.kr_c_male_26 },
        new(Color.Rgb(0x8791A8), Color.Rgb(0x6B7280), Color.Rgb(0x4FC3C7), Pictures.Get("old key"), Up, Up, Left, Left) { Task = C1062_SoundKey.TaskIron, Clear = C1062_SoundKey.kr_c_male_27_1 },
        new(Color.Rgb(0xA9BFC6), Color.Rgb(0x866F63), Colors.Pink, Pictures.Get("bucket"), Down, Down, Right, Right, Right) { Task = C1062_SoundKey.TaskTin, Clear = C1062_SoundKey.kr_c_male_28_1 },
        new(Color.Rgb(0xC9D6EA), Color.Rgb(0x6A6488), Colors.Green, Pictures.Get("bell"), Right, Right, Up, Up, Left, Left) { Task = C1062_SoundKey.TaskSilver, Clear = C1062_SoundKey.kr_c_male_29_1 },
        new(Color.Rgb(0xFFC93C), Color.Rgb(0x5F6B74), Color.Rgb(0x9AB8FF), Pictures.Get("crown"), Right, Right, Down, Down, Right, Right, Right) { Task = C1062_SoundKey.TaskGold, Clear = C1062_SoundKey.kr_c_male_30 },
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(s_dark);
        scene.Stage<C1062_LectureIntroStage>(static stage =>
        {
            Backdrops.Cave.AddTo(stage.Node);
            stage.Node.Picture(LavaPictures.River, new(420, -430), order: 4);
            stage.stones = [.. new[] { 130f, 430, 730 }.Select(x => stage.Node.Picture(LavaPictures.Stone, new(x, -402), order: 6).Node.Position)];
            stage.dwarf = stage.Node.Figure(Guests.Get("dwarf"), new(-560, -400), 1.35f, order: 20);
            stage.robot = stage.Node.Figure(Guests.Get("robot"), new(-210, -390), 1.1f, order: 21);
            stage.bubbles = LavaPictures.Bubbles(stage.Node, new(1000, 60), new(460, -440), order: 5);
        });
        foreach (var (i, site) in Sites.Index())
            scene.Stage<C1062_Stage>(stage =>
            {
                Lay(stage, site);
                (stage.task, stage.clear) = (site.Task, site.Clear);
                (stage.showsHand, stage.showsArrows, stage.hidesHintButton) = (i == 0, i < 3, true);
            });
        scene.Stage<C1062_LectureOutroStage>(stage =>
        {
            Backdrops.EmptyRoom.AddTo(stage.Node);
            var shelf = Backdrops.EmptyRoom.Row(Place.Shelf, Sites.Count);
            stage.products = [.. Sites.Zip(shelf, (site, at) => stage.Node.Picture(site.Product.Tint(site.Metal.Darker(0.12f)), at + new Vector2(0, 76), 150, order: 5).Node)];
            stage.dwarf = stage.Node.Figure(Guests.Get("dwarf"), new(-230, -400), 1.35f, order: 10);
            stage.robot = stage.Node.Figure(Guests.Get("robot"), new(230, -400), 1.2f, order: 11);
        });
    }

    private static void Lay(C1062_Stage stage, OreSite site)
    {
        stage.Node.Picture(MinePictures.HotFloor(site.Rock, site.Glitter), default, order: -100);
        stage.AddTiles(_ => MinePictures.Slab(site.Rock), [.. site.Steps]);
        stage.AddPawn(Guests.Get("robot"));
        stage.AddLode(Ores.Nugget(site.Metal), site.Rock, Guests.Get("robot"));
        stage.air = LavaPictures.Bubbles(stage.Node, new(900, 460), new(0, 30), order: -50);
        stage.dwarf = stage.Watchers(Guests.Get("dwarf"))[0];
        stage.Around((Ores.Rock(site.Rock), 130), (MinePictures.Crystals(site.Glitter), 160), (Ores.Rock(site.Rock), 100));
        stage.AddSlots(site.Steps.Count, [.. TileWalkStage.Arrows(Left, Right, Up, Down)]);
        stage.AddHint();
        stage.keepsRight = true;
    }
}
