/*
 * Lets toys, landscapes and effects on the whole screen be tried out by hand. Pieces pairs each
 * name with a method that fills the stage's table, sets a hint and adds buttons or handlers; the
 * methods share nothing but the two measures. What hangs on the table gets no clean-up here, while
 * ShowZoom touches the game's own camera and so has to undo its work itself.
 */
namespace Tovana.SchoolDebug.Kits;

public sealed class TT479Scene : KitScene
{
    private const float Apart = 330, Floor = -330;

    public override string Title => "Behaviours: toys, landscapes and what a whole screen does";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("PabboPhysics_Throw", ShowToys),
        ("PabboTrailScene", ShowWater),
        ("PabboBackgroundSectionGroup", ShowPlaces),
        ("PabboSwype", ShowFlick),
        ("PabboAnimateCombine", ShowLively),
        ("PabboRandomInverse", ShowBushes),
        ("PabboAudioDistance", ShowFair),
        ("PabboChandelier", ShowLamp),
        ("PabboZoom", ShowZoom),
    ];

    private static void ShowToys(KitStage stage)
    {
        PabboPhysics_Throw.AddRoom(stage.Table, Floor);
        // With i from 0 to 3 they stand at -330, 0, 330 and 660; the even ones, both balls, are
        // round.
        foreach (var (i, name) in new[] { "soccer ball", "wrapped gift", "basketball", "teddy bear" }.Index())
            stage.Table.Picture(Pictures.Get(name), new((i - 1) * Apart, 0), 170, order: 10).Node.Add<PabboPhysics_Throw>(toy => toy.isRound = i % 2 == 0);
        stage.Text = "Throw them, and pile them up.";
    }

    private static void ShowWater(KitStage stage)
    {
        Backdrops.Beach.AddTo(stage.Table);
        stage.Table.Add<PabboTrailScene>(static trail => trail.order = 500);
        stage.Text = "Stroke the water.";
    }

    private static void ShowPlaces(KitStage stage)
    {
        foreach (var season in new[] { Season.Spring, Season.Summer, Season.Winter })
            new Node("place", stage.Table).Add<PabboBackgroundSection>(place => place.place = Backdrops.Park.In(season).ToPicture());
        stage.Table.Add<PabboBackgroundSectionGroup>();
        stage.Text = "The one below the finger becomes wider.";
    }

    private static void ShowFlick(KitStage stage)
    {
        var ball = stage.Thing("soccer ball");
        ball.Add<DragObject>();
        var flick = ball.Add<PabboSwype>();
        flick.onUp += speed => Tell("up", speed);
        flick.onDown += speed => Tell("down", speed);
        flick.onRight += speed => Tell("to the right", speed);
        stage.Text = "Flick it up, down or to the right.";

        // Length drops the direction, which way already tells: a speed of (300, 400) reads as 500.
        void Tell(string way, Vector2 speed) => stage.Text = $"{way}: {speed.Length():0} units a second";
    }

    private static void ShowLively(KitStage stage)
    {
        foreach (var (i, name) in new[] { "frog", "rabbit", "cricket" }.Index())
        {
            var thing = stage.Thing(name, (i - 1) * Apart);
            thing.Add<PabboAnimateJumping>(static hop => hop.Range = new(1, 3));
            thing.Add<PabboAnimateSwing>(static swing => swing.Range = new(1, 3));
        }
        var lively = stage.Table.Add<PabboAnimateCombine>();
        stage.Text = "Now and then one of them does something.";
        stage.Button("at once", lively.ON);
        stage.Button("rest", lively.OFF);
    }

    private static void ShowBushes(KitStage stage)
    {
        var row = new Node("row", stage.Table);
        Plant();
        stage.Button("plant them anew", Plant);

        // Clears the row first, so planting anew replaces the bushes instead of piling them up.
        // The row is a node of its own, which keeps that clearing away from the rest of the table.
        void Plant()
        {
            row.DestroyChildrenNow();
            for (var i = 0; i < 5; i++)
                row.Picture(Pictures.Get("herb"), new((i - 1.5f) * 230, 0), 220).Node.Add<PabboRandomInverse>();
        }
    }

    private static void ShowFair(KitStage stage)
    {
        var (fair, walker) = (stage.Thing("carousel horse", 500), stage.Thing("rabbit", -300));
        walker.Add<DragObject>();
        // They start 800 apart, within the range of 200 to 900, so a pull either way changes the
        // distance inside it.
        fair.Add<PabboAudioDistance>(own => (own.key, own.player, own.vRange) = (Tool_SoundKey.fair, walker, new(200, 900)));
        stage.Text = "The nearer the rabbit comes, the louder is the fair.";
    }

    private static void ShowLamp(KitStage stage)
    {
        var lamp = stage.Thing("light bulb", size: 300).Add<PabboChandelier>();
        stage.Button("come", () => lamp.In());
        stage.Button("go", () => lamp.Out());
    }

    private static void ShowZoom(KitStage stage)
    {
        Backdrops.Park.AddTo(stage.Table);
        var camera = Game.Current.Screen.MainCamera!;
        var (before, zoom) = (camera.Size, camera.Node.Add<PabboZoom>());
        // The camera is not part of the table, so its size is put back when the table goes. The
        // zoom is stopped and removed first, or it could go on changing the size; a camera that is
        // gone already is left alone.
        Disposable.Create(() =>
        {
            if (!camera.IsAlive)
                return;
            zoom.OFF();
            zoom.Destroy();
            camera.Size = before;
        }).AddTo(stage.Table);
        // Both shares count from the size at the start, so pressing "nearer" twice still gives
        // half and not a quarter.
        foreach (var (name, share) in new[] { ("nearer", 0.5f), ("as before", 1) })
            stage.Button(name, () =>
            {
                zoom.fSize = before * share;
                zoom.ON();
            });
    }
}
