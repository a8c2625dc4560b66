namespace Tovana.Contents.Logic.LR605;

/// <summary>A tree over the earth, a nest over a tunnel, and the sky over the sea.</summary>
public sealed class LR605Scene : Lecture
{
    private const float Surface = -110;

    private static readonly Vector2 s_below = new(60, -330), s_tree = new(330, Surface - 10);

    /// <summary>All of it is deep down, not only the place of the question mark. On a narrow screen it begins beside the tray.</summary>
    private static readonly Rect s_depths = new(-410, Surface - Depths.Height, 1610, Depths.Height);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3C0));
        scene.Stage<LR605_Stage>(static stage =>
        {
            Cut(stage, Backdrops.Meadow, Depths.Earth(Color.Rgb(0x8CCB5E), default));
            stage.Node.Picture(Trees.Fruit.Picture, s_tree + Trees.Fruit.Middle, order: 12);
            Vector2[] places = [new(110, 190), new(-120, 210), new(-30, 300), new(60, 380), new(-90, 350)];
            stage.TopObject = stage.Node.Add<LR605_CharacterAniController_Apple>(tree =>
            {
                tree.apples = [.. places.Select(at => stage.Node.Picture(Pictures.Get("red apple"), s_tree + at, 72, order: 14).Node)];
                tree.MovePos = s_tree + new Vector2(190, 46);
                Array.ForEach(tree.apples, static apple => apple.Area(new(130)));
                stage.Keep(LR605_SoundKey.apples0, tree.apples);
            });
            stage.partner = stage.Node.Picture(GrowingCarrot, new(s_below.X, Surface - 90), 330, order: 11);
            Ask(stage, LR605_SoundKey.top0, LR605_SoundKey.question0);
            stage.shadow = stage.questionMark.Node.Picture(Shadow, default, Shadow.Size.Y, order: 12).Node;
            stage.Offer(1, (Pictures.Get("cherries"), LR605_SoundKey.cherries0), (Pictures.Get("carrot"), LR605_SoundKey.carrot0), (Pictures.Get("banana"), LR605_SoundKey.banana0));
            stage.showHandGuideAtAppear = true;
        });
        scene.Stage<LR605_Stage>(static stage =>
        {
            var hollow = Rect.Around(new(s_below.X, s_below.Y - Surface + (Depths.Height / 2)), new(420, 210));
            Cut(stage, Backdrops.Garden.In(Season.Spring), Depths.Earth(Color.Rgb(0xA6D66B), hollow));
            stage.Node.Picture(Things.Anthill(), new(hollow.Left - Depths.WayOut, Surface + 60), 150, order: 12);
            stage.Node.Picture(Trees.Cherry.Picture, s_tree + Trees.Cherry.Middle, order: 12);
            var nest = s_tree + new Vector2(-20, 300);
            stage.Node.Picture(Pictures.Get("empty nest"), nest, 130, order: 16);
            stage.TopObject = stage.Node.Figure(Animals.Get("bird"), new(-250, 160), 1.3f, order: 15).Node.Add<LR605_CharacterAniController_Bird>(bird => (bird.WayPointRoot, bird.MovePos) = (new(40, 230), nest));
            stage.Keep(LR605_SoundKey.bird1, stage.TopObject.Node);
            stage.partner = stage.Node.Figure(Animals.Get("ant"), s_below - new Vector2(0, 90), 1.9f, order: 20);
            Ask(stage, LR605_SoundKey.top1, LR605_SoundKey.question1);
            stage.Offer(0, (Animals.Get("ant").ToPicture(), LR605_SoundKey.ant1), (Animals.Get("butterfly").ToPicture(), LR605_SoundKey.butterfly1), (Animals.Get("owl").ToPicture(), LR605_SoundKey.owl1));
        });
        scene.Stage<LR605_Stage>(static stage =>
        {
            Cut(stage, Backdrops.Sea, Depths.Sea);
            stage.TopObject = stage.Node.Figure(Vehicles.Get("airplane"), new(-1300, 60), 0.55f, order: 12).Node.Add<LR605_CharacterAniController_Plane>(static plane => plane.MovePos = new(260, 190));
            stage.Keep(LR605_SoundKey.plane2, stage.TopObject.Node);
            foreach (var (name, at) in new[] { ("blue fish", new Vector2(470, -260)), ("squid", new(620, -430)), ("pink fish", new(-260, -440)) })
                stage.Keep(LR605_SoundKey.fish2, stage.Node.Figure(Animals.Get(name), at, 0.7f, order: 11).Node);
            stage.partner = stage.Node.Figure(Vehicles.Get("submarine"), s_below - new Vector2(0, 110), 0.5f, order: 20);
            Ask(stage, LR605_SoundKey.top2, LR605_SoundKey.question2);
            stage.Offer(2, (Vehicles.Get("bus").ToPicture(), LR605_SoundKey.bus2), (Pictures.Get("helicopter"), LR605_SoundKey.helicopter2), (Vehicles.Get("submarine").ToPicture(), LR605_SoundKey.submarine2));
        });
    }

    /// <summary>The carrot as it stands in the earth.</summary>
    private static Picture GrowingCarrot => Picture.Draw("growing carrot", 200, 290, static p => p.At(Craft.Turned(0, 0, 45), static p => p.Draw(Pictures.Get("carrot"), Rect.Around(default, new(200)))));

    private static Picture Shadow { get; } = Picture.Draw("shadow below a sign", 120, 26, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(112, 20))), Color.Black.WithAlpha(0.3f)));

    private static void Cut(LR605_Stage stage, Backdrop where, Picture depths)
    {
        where.AddTo(stage.Node);
        stage.Node.Picture(depths, new(0, Surface - (Depths.Height / 2)), Depths.Height, order: 10);
    }

    private static void Ask(LR605_Stage stage, string top, string question)
    {
        (stage.top, stage.question) = (top, question);
        stage.questionMark = stage.Node.QuestionMark(s_below - new Vector2(0, 100));
        var slot = new Node("place below", stage.Node) { LocalPosition = new(s_below, 0) };
        slot.Area(s_depths.Size, s_depths.Center - s_below);
        stage.places = [slot.Add<DropPlace>()];
    }
}
