namespace Tovana.Contents.Math.MO614;

/// <summary>Six trays full of good things, and an oven that bakes them.</summary>
public sealed class MO614Scene : Lecture
{
    private const float OvenHeight = 390, OvenY = -112, TrayY = -222, HeapX = 548, GroupX = 172, Large = 150, Small = 114, CoinsY = -446;

    private static readonly Color s_dough = Color.Rgb(0xF2D29B);

    private sealed record Batch(Backdrop Where, Color Table, Color Oven, SkeletonData Friend, string Food, int Left, int Right, string Task, string Question, string Cheer, params int[] Coins)
    {
        /// <summary>The more there are, the faster they are counted, until it is a long row.</summary>
        public float Pace => (Left + Right) switch { 4 => 0.7f, 5 => 0.5f, _ => 0.8f };
    }

    private static readonly Batch[] s_batches =
    [
        new(Backdrops.Kitchen, Color.Rgb(0xD9A066), Colors.Red, Cast.Bimo, "cookie", 1, 1, MO614_SoundKey.Cookies, MO614_SoundKey.kr_m_na_89, MO614_SoundKey.kr_m_bi_74),
        new(Backdrops.Cafe, Color.Rgb(0xB98263), Colors.Blue, Cast.Zerodavi, "pretzel", 2, 2, MO614_SoundKey.Pretzels, MO614_SoundKey.kr_m_na_79, MO614_SoundKey.kr_m_pp_16_05),
        new(Backdrops.FarmYard, Color.Rgb(0xC99B6B), Colors.Yellow, Cast.Vezez, "croissant", 2, 3, MO614_SoundKey.Croissants, MO614_SoundKey.kr_m_na_81, MO614_SoundKey.kr_m_pc_31),
        new(Backdrops.SnowField, Color.Rgb(0x9C7A62), Colors.Orange, Cast.Vezo, "doughnut", 3, 4, MO614_SoundKey.Doughnuts, MO614_SoundKey.kr_m_na_91, MO614_SoundKey.kr_m_mn_21),
        new(Backdrops.Castle, Color.Rgb(0xC58A8A), Colors.Purple, Cast.Bimo, "cupcake", 4, 2, MO614_SoundKey.Cupcakes, MO614_SoundKey.kr_m_na_93, MO614_SoundKey.kr_m_bi_74, 5, 6, 7),
        new(Backdrops.Orchard.In(Season.Autumn), Color.Rgb(0xB88A5A), Colors.Green, Cast.Vezo, "pie", 5, 3, MO614_SoundKey.Pies, MO614_SoundKey.kr_m_na_97, MO614_SoundKey.kr_m_mn_21, 5, 3, 8),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 8);

    public override IEnumerable<string> Sums => s_batches.Select(static batch => Formula.Sum(batch.Left, batch.Right));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9A8));
        foreach (var batch in s_batches)
            scene.Stage<MO614_Stage>(stage =>
            {
                batch.Where.AddTo(stage.Node);
                (stage.task, stage.question, stage.cheer, stage.pace) = (batch.Task, batch.Question, batch.Cheer, batch.Pace);
                stage.character = stage.Node.Figure(batch.Friend, new(-500, -130), 1.05f, order: 4);
                // With an oven, a grown-up is there.
                stage.Node.Figure(Guests.Get("baker"), new(470, -130), height: 470, order: 4);
                stage.oven = stage.Node.Figure(Rigs.Opener(Things.Oven(color: batch.Oven), Things.Oven(isOpen: true, batch.Oven), OvenHeight), new(0, OvenY), order: 5);
                stage.oven.State.Set(0, "closed", loop: true);
                stage.smoke = stage.Node.Effect(Particles.Smoke, "BakeSmokeEffect", new(150, OvenY + OvenHeight - 20));
                // It rises behind the sum.
                (stage.smoke.SortingLayer, stage.smoke.SortingOrder) = (SortingLayers.Object, 6);
                stage.Node.AddTabletop(batch.Table, order: 10);
                stage.vessel = Tray(stage.Node, batch.Left + batch.Right);
                stage.papers = [.. new[] { -HeapX, HeapX }.Select(x => stage.Node.Picture(Baking.Paper, new(x, TrayY - 30), order: 15).Node)];
                var size = batch.Left > 2 || batch.Right > 2 ? Small : Large;
                stage.dragUnits = [.. Heap(stage.Node, batch.Food, size, batch.Left, isLeft: true), .. Heap(stage.Node, batch.Food, size, batch.Right, isLeft: false)];
                stage.AddFormula(batch.Left, batch.Right, new(0, 365));
                if (batch.Coins.Length > 0)
                    stage.AddCoins(batch.Coins, batch.Left + batch.Right, new(0, CoinsY));
            });
    }

    private static DropPlace Tray(Node stage, int room)
    {
        var tray = new Node("tray", stage) { LocalPosition = new(0, TrayY, 0) };
        tray.Picture(Things.BakingTray(), default, order: 20);
        tray.Area(new(750, 290));
        return tray.Add<DropPlace>(place => (place.Room, place.Spot) = (room, null));
    }

    private static IEnumerable<MO614_DragUnit> Heap(Node stage, string food, float size, int count, bool isLeft) =>
        Arrange.Rows(count, count > 2 ? 2 : 1, new(size * 0.96f, size * 0.92f)).Select((at, i) =>
        {
            var side = isLeft ? -1 : 1;
            var node = new Node($"{food} {(isLeft ? "left" : "right")} {i + 1}", stage) { LocalPosition = new(at + new Vector2(side * HeapX, TrayY - 24), 0) };
            node.Area(new(size));
            var picture = Baking.Get(food);
            var raw = node.Picture(picture.Tint(s_dough), default, size, order: 25);
            BrightEdge.Add(node, look: raw);
            return node.Add<MO614_DragUnit>(unit =>
            {
                (unit.isLeft, unit.onTray) = (isLeft, at + new Vector2(side * GroupX, 6));
                (unit.raw, unit.baked) = (raw.Node, node.Picture(picture, default, size, order: 25).Node);
            });
        });
}
