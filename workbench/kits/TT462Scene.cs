/*
 * Shows directed stages, where a sequence or director leads things through their turns, and single
 * components that steer figures, sounds and cameras. Each piece sets up its things on the stage's
 * table, attaches the component with its settings and leaves the rest to that component; buttons
 * mostly just start an animation, a sound or a movement. What is put on the table belongs to the
 * piece, but the main camera doesn't, so the piece that changes it also puts it back. The pieces
 * about actors are in the other part of the class and share Apart.
 */
namespace Tovana.SchoolDebug.Kits;

public sealed partial class TT462Scene : KitScene
{
    /// <summary>
    /// The dog and the bone start 660 apart, well beyond Near, so the check isn't met before the
    /// bone is moved.
    /// </summary>
    private const float Apart = 330, Near = 250, End = 1400;

    public override string Title => "Directed stages: things that come in turn, and figures with a mind of their own";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("AtoZDirector", ShowTurns),
        ("Trovik_StageSequence: what is wrong", ShowAnswers),
        ("Trovik_StageSequence: an idle child", ShowTimers),
        ("Trovik_AnimationSpeedForceSetter", ShowSpeeds),
        ("Trovik_AttachmentForceSetter", ShowTools),
        ("Trovik.Sound", ShowSound),
        ("PlavoDistanceCheck", ShowMeeting),
        ("TrovikCameraHorizontalLimiter", ShowLand),
        ("PlavoPerspectiveCameraSizeFitter", ShowHeight),
        ("PlavoScaleSorter", ShowDepth),
        .. Actors,
    ];

    private static void ShowTurns(KitStage stage)
    {
        // ToArray makes the things once. A lazy query would put new ones on the table each time
        // the director went through it.
        var things = new[] { "red apple", "banana", "carrot" }.Select((name, i) => stage.Thing(name, (i - 1) * Apart)).ToArray();
        // Called with the index of the thing whose turn it is, counted from zero, so the banana
        // gives "2 of 3". There is nothing to wait for, hence the completed task.
        var director = new AtoZDirector(DirectorPresets.Common.HighlightIcon_B, i =>
        {
            stage.Text = $"{i + 1} of {things.Length}";
            return Task.CompletedTask;
        });
        // The table's token ends the round when the piece goes away.
        stage.Button("one after the other", () => director.DirectAsync(things, stage.Table.Lifetime.Token).Forget());
    }

    private static void ShowAnswers(KitStage stage)
    {
        Node bee = stage.Thing("honeybee", -Apart), fish = stage.Thing("fish");
        stage.Table.Picture(Pictures.Get("hibiscus"), new(Apart, 0), 300);
        stage.Text = "Both are wanted at the flower, but the fish doesn't belong there.";
        // Bee and slot share pairNum 1, while the fish has 2 and no slot to match, so at the
        // flower it counts as wrong. The flower itself is only a picture; the slot of the same
        // size and place does the receiving.
        stage.Table.Add<Trovik_StageSequence>()
            .Register(bee.Get<Renderer>()!.Item(pairNum: 1), fish.Get<Renderer>()!.Item(pairNum: 2), stage.Table.Slot(new(Apart, 0), new(300), pairNum: 1))
            .SetOnDragIncorrectDirectingStartAsync(async item =>
            {
                stage.Text = $"The {item.Node.Name} stays there while somebody says why ...";
                // The sequence waits for this task before the fish goes home, which gives the two
                // seconds for an explanation. The token ends the wait if the fish is removed.
                await Wait.Seconds(2, item.Node.Lifetime.Token);
            })
            .SetOnDragIncorrectDirectingEnd(_ => stage.Text = "... and then it is at home again.")
            .StartInteraction();
    }

    private static void ShowTimers(KitStage stage)
    {
        // The name under which the repeated sound is stopped: the sound's key, then the interval
        // in seconds. It must fit the interval of 1 passed to PlaySoundInterval below.
        const string Tick = $"{Tool_SoundKey.laneChange}_1";
        var sequence = stage.Table.Add<Trovik_StageSequence>();
        stage.Button("a tick each second", () =>
        {
            // Ends a tick that may be running, so that pressing again doesn't lay a second one
            // over it.
            sequence.StopIntervalSound(Tick);
            sequence.PlaySoundInterval(Tool_SoundKey.laneChange, 1);
        });
        stage.Button("no tick", () => sequence.StopIntervalSound(Tick));
        stage.Button("call me once, in three seconds", () =>
        {
            stage.Text = "Do nothing ...";
            sequence.SetReachTimeCallback(() => stage.Text = "You have done nothing for three seconds.", 3);
        });
    }

    private static void ShowTools(KitStage stage)
    {
        var drone = stage.Table.Figure(Vehicles.Get("drone"), default, size: 1.3f);
        // Each entry names an animation, a slot and what is to hang in it: the hook while the
        // drone moves, the spray while it is idle. The names must match those the buttons play.
        drone.Node.Add<Trovik_AttachmentForceSetter>(static own => own.customAttachments = [new("move", "tool", "hook"), new("idle", "tool", "spray")]);
        foreach (var name in new[] { "idle", "move" })
            stage.Button(name, () => drone.State.Set(0, name, loop: true));
    }

    private static void ShowSpeeds(KitStage stage)
    {
        var bimo = stage.Table.Figure(Cast.Bimo, new(0, -300), size: 1.3f);
        // The speeds are kept by animation name, 0.4 for the walk and 2.5 for the dance. The
        // buttons set no speed themselves, so any difference seen comes from this component.
        bimo.Node.Add<Trovik_AnimationSpeedForceSetter>(static own => own.customSpeeds = [new("walk", 0.4f), new("dance", 2.5f)]);
        foreach (var name in new[] { "walk", "dance" })
            stage.Button(name, () => bimo.State.Set(0, name, loop: true));
    }

    private static void ShowSound(KitStage stage)
    {
        var sound = stage.Table.Add<Sound>();
        // The button calls PlaySE at every press; it is this cool time of one second that holds
        // back the presses in between.
        sound.AddCoolTime(Tool_SoundKey.laneChange, 1);
        stage.Text = "It is heard once a second, however often it is touched.";
        stage.Button("tick", () => sound.PlaySE(Tool_SoundKey.laneChange));
    }

    private static void ShowMeeting(KitStage stage)
    {
        var (dog, bone) = (stage.Thing("dog", -Apart), stage.Thing("bone", Apart));
        bone.Add<PlavoComeBackDragObject>();
        var nose = dog.Add<PlavoDistanceCheck>(own => (own.target, own.checkDistance) = (bone, Near));
        nose.onInRange = () => stage.Text = "The dog smells it.";
        stage.Text = "Bring the bone to the dog.";
    }

    /// <summary>A second camera shows the same things in a corner.</summary>
    private static void ShowHeight(KitStage stage)
    {
        stage.Thing("giraffe");
        // The view takes the part of the screen from 66 to 96 percent across and from 16 to 46
        // percent up, so the giraffe is seen both there and in the main view.
        var eye = new Node("eye", stage.Table) { Position = new(0, 0, -1000) }.Add<Camera>(static eye => (eye.Viewport, eye.Depth, eye.FieldOfView) = (new(0.66f, 0.16f, 0.3f, 0.3f), 1, 60));
        var fitter = eye.Node.Add<PlavoPerspectiveCameraSizeFitter>();
        // The slider starts at the fitter's own size and passes each new value straight to
        // FitSize.
        stage.Slide("the height that it shows", 200, Screen.Height, fitter.fitSize, fitter.FitSize);
    }

    private static void ShowLand(KitStage stage)
    {
        var camera = Game.Current.Screen.MainCamera!;
        // Remembered before the limiter is added, because the limiter moves the camera.
        var home = camera.Node.Position;
        Node left = stage.Thing("deciduous tree", -End), right = stage.Thing("evergreen tree", End), snail = stage.Thing("snail");
        var limiter = camera.Node.Add<TrovikCameraHorizontalLimiter>(own =>
            (own.camera, own.target, own.limitLeftTransform, own.limitRightTransform) = (camera, snail, left, right));
        // The main camera outlives the piece, so the limiter must not stay on it. This runs when
        // the table goes.
        Disposable.Create(() =>
        {
            // When the whole scene closes, the camera may be gone before the table is.
            if (!camera.IsAlive)
                return;
            // Removed before the camera is put back, so that it can't move the camera once more.
            limiter.Destroy();
            camera.Node.Position = home;
        }).AddTo(stage.Table);
        foreach (var (name, goal) in new[] { ("to the left", left), ("to the right", right) })
            stage.Button(name, () =>
            {
                snail.MoveTo(goal.Position, 2);
                // Asks about the tree at the other end from the goal. The answer is taken at the
                // press, when the snail has only just set out.
                stage.Text = $"The other tree is {(TrovikCameraUtility.IsObjectVisible(camera, (goal == left ? right : left).Get<Collider>()!) ? "" : "not ")}seen.";
            });
    }

    private static void ShowDepth(KitStage stage)
    {
        // Picture, touch area and sorter share this one parent node, so they move and shrink
        // together.
        var walker = new Node("walker", stage.Table);
        walker.Picture(Pictures.Get("elephant"), default, 400);
        walker.Area(new(400));
        walker.Add<PlavoScaleSorter>(static own => own.minScale = 0.2f);
        // Only the height changes here, up to 400 or down to -300; the sorter makes the elephant
        // smaller or larger from that, with 0.2 as its smallest scale.
        stage.Button("away", () => walker.MoveTo(new Vector3(0, 400, 0), 3));
        stage.Button("back", () => walker.MoveTo(new Vector3(0, -300, 0), 3));
    }
}
