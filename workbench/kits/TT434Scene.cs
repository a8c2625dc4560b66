/*
 * Shows a row of small components, each in a scene just large enough to make its effect visible.
 * Most pieces put one or more pictures on the table, add the component and offer buttons that
 * trigger it. Larger ones build what the component needs: a second camera and a light layer, masks
 * with their figures, a lecture written in XML, or a device camera with two displays. The pieces
 * share the picture helper Thing and a few drawn pictures, but no changing state.
 */
using System.Xml.Linq;
using Tovana.SchoolDebug.Pieces;

namespace Tovana.SchoolDebug.Kits;

public sealed class TT434Scene : KitScene
{
    private const float Size = 300;

    /// <summary>Only lights lie in this layer.</summary>
    private const int Light = 1;

    private static readonly Vector2 s_middle = new(160, 0);

    /// <summary>
    /// Centred on its origin and white, so that the colour set on each mask shows unchanged.
    /// </summary>
    private static readonly Picture s_column = Picture.Draw("column", 1, Screen.Height, static p => p.Fill(Shape.Box(new(-0.5f, -Screen.Height / 2, 1, Screen.Height)), Color.White));

    public override string Title => "Small behaviours: of beginnings, controls and screens";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("PabboDelay", ShowWaiting),
        ("PabboEnable", ShowBeginnings),
        ("ActiveDelay", ShowHiding),
        ("PabboComboBox", ShowChoice),
        ("PabboPlay", ShowFingers),
        ("PabboLightBlend", ShowLight),
        ("SectionGroup", ShowColumns),
        ("LoadingProgressIcon", static stage => Thing(stage, "hourglass done").Add<LoadingProgressIcon>()),
        ("Rotate", static stage => Thing(stage, "sunflower").Add<Rotate>()),
        ("PabboXml", ShowWritten),
        ("DeviceWebCam", ShowCamera),
        ("BgmButton", ShowFanfare),
        ("FramePerSecond", static stage => stage.Board.Text("...", 60).Place(Corner.Middle, size: new(900, 80)).Node.Add<FramePerSecond>()),
    ];

    private static Node Thing(KitStage stage, string picture, float x = 0) => stage.Thing(picture, s_middle.X + x, size: Size);

    /// <summary>A lecture counts one finger only; here each has its mark.</summary>
    private static void ShowFingers(KitStage stage)
    {
        Game.Current.Input.IsMultiTouch = true;
        stage.Table.Add<FingerMarks>();
    }

    private static void ShowBeginnings(KitStage stage)
    {
        // The index sets the place: the first stands 300 to the left of the middle, the second on
        // it, the third 300 to the right.
        foreach (var (i, moment) in Enum.GetValues<Pabbo_ENABLE>().Index())
        {
            var thing = Thing(stage, "red apple", (i - 1) * Size);
            thing.Add<PabboEnable>(own => own.moment = moment);
            stage.Button($"{moment}: there or not", () => thing.IsSwitchedOn = !thing.IsSwitchedOn);
        }
        stage.Text = "They have switched themselves off when they began.";
    }

    private static void ShowWaiting(KitStage stage)
    {
        var (first, second) = (Thing(stage, "hatching chick", -Size / 2), Thing(stage, "front facing baby chick", Size / 2));
        first.Add<PabboDelay>(own => (own.component, own.wait) = (second.Get<SpriteRenderer>(), first.Get<SpriteRenderer>()));
        // Only the renderer is disabled, because it and not the node was handed over as the thing
        // to wait for.
        stage.Button("the first one goes", () => first.Get<SpriteRenderer>()!.Enabled = false);
        stage.Text = "The second one waits until the first has gone.";
    }

    private static void ShowHiding(KitStage stage)
    {
        var thing = Thing(stage, "rainbow");
        thing.Add<ActiveDelay>();
        stage.Text = "It hides itself after two seconds.";
        stage.Button("come again", () => thing.IsSwitchedOn = true);
    }

    private static void ShowChoice(KitStage stage)
    {
        var box = stage.Board.Dropdown(Palette.Violet, ["apple", "pear", "plum"], 0).Node.Add<PabboComboBox>();
        var control = box.Node.Add<PabboControl>();
        // The 3 is the number of entries in the list above, so after plum (2) comes apple (0); it
        // must change along with the list.
        stage.Button("next", () => box.Select((box.Value + 1) % 3));
        stage.Button("what does it say?", () => stage.Text = $"{control.Text?.Text}, and its list is {(box.IsOpen ? "open" : "closed")}.");
    }

    private static void ShowLight(KitStage stage)
    {
        // This camera draws only the Light layer on a dark ground. PabboLightBlend gets it
        // together with the renderer that covers the scene.
        var eye = new Node("eye", stage.Table) { Position = new(0, 0, -500) }.Add<Camera>(static camera => (camera.Layers, camera.Background) = (Layers.Mask(Light), Color.Rgb(0x151A3C)));
        Backdrops.Park.AddTo(stage.Table);
        var lamp = new Node("lamp", stage.Table) { LocalPosition = new(s_middle, 0) };
        var glow = lamp.Picture(s_glow, default, 600);
        // Without this layer the glow would be missing from the second camera's picture.
        glow.Node.Layer = Light;
        // The lamp node has no picture of its own, only the glow as a child, so it is given an
        // area for dragging.
        lamp.Area(new(Size));
        lamp.Add<DragObject>();
        // Order 1000 lifts it above the other objects, and its alpha of 0.6 matches the slider's
        // first value.
        var shown = new Node("light", stage.Table).Add<SpriteRenderer>(static light => (light.SortingLayer, light.SortingOrder, light.Color) = (SortingLayers.Object, 1000, Color.White.WithAlpha(0.6f)));
        stage.Table.Add<PabboLightBlend>(own => (own.m_camera, own.m_renderer) = (eye, shown));
        stage.Slide("night", 0, 1, 0.6f, night => shown.Color = Color.White.WithAlpha(night));
        stage.Text = "Pull the light.";
    }

    /// <summary>
    /// Ten circles with radii from 290 down to 110 lie over each other. The rim has an alpha of
    /// 0.16, and the middle, where all overlap, reaches about 1 - 0.84^10 = 0.83, which makes a
    /// soft edge.
    /// </summary>
    private static readonly Picture s_glow = Picture.Draw("glow", 600, 600, static p =>
    {
        for (var radius = 290; radius > 100; radius -= 20)
            p.Fill(Shape.Circle(radius), Color.Rgb(0xFFE9A0).WithAlpha(0.16f));
    });

    /// <summary>
    /// A mask and a section are added in each round, so both lists have the same length and order.
    /// </summary>
    private static void ShowColumns(KitStage stage) => stage.Table.Add<SectionGroup>(group =>
    {
        foreach (var (paint, friend) in new[] { (Colors.Green, Cast.Bimo), (Colors.Yellow, Cast.Dozo), (Colors.Blue, Cast.Vezo) })
        {
            var mask = stage.Table.Picture(s_column, default);
            mask.Color = paint;
            group.Masks.Add(mask.Node);
            group.Sections.Add(stage.Table.Figure(friend, new(0, -300)).Node);
        }
    });

    /// <summary>A scene that is written down; each button builds one of its stages.</summary>
    private static void ShowWritten(KitStage stage)
    {
        // The text is parsed once, and each button keeps its own stage element.
        foreach (var (i, written) in PabboXml.StagesOf(PabboXml.LoadXml(Written)).Index())
            stage.Button($"stage {i + 1}", () => Build(written));
        stage.Text = "Which stage of the written lecture?";

        void Build(XElement written)
        {
            // Removed at once, so that nothing of the stage built before stands among the new
            // things.
            stage.Table.DestroyChildrenNow();
            foreach (var thing in written.Elements("Thing"))
            {
                // Each Thing needs a Name that is a known picture; the null-forgiving mark relies
                // on the text below.
                var picture = stage.Table.Picture(Pictures.Get(thing.GetAttributesValue("Name")!), thing.GetChildVector("Place").AsVector2(), thing.GetChildFloat("Height"));
                // A colour with an alpha of 0 counts as no paint, and the picture then stays
                // white, that is, untinted.
                picture.Color = thing.GetChildColor("Paint") is { A: > 0 } paint ? paint : Color.White;
            }
        }
    }

    /// <summary>
    /// Numbers of a Place may be parted by commas or blanks, with or without a third one; both
    /// forms are used here.
    /// </summary>
    private const string Written = """
        <Lecture>
          <Stage>
            <Thing Name="house"><Place>100,60</Place><Height>420</Height></Thing>
            <Thing Name="sunflower"><Place>420 -70 0</Place><Height>160</Height></Thing>
          </Stage>
          <Stage>
            <Thing Name="house"><Place>100,60</Place><Height>420</Height><Paint>0.5,0.55,0.8</Paint></Thing>
            <Thing Name="full moon"><Place>420,260</Place><Height>160</Height></Thing>
          </Stage>
        </Lecture>
        """;

    private static void ShowCamera(KitStage stage)
    {
        var camera = stage.Table.Add<DeviceWebCam>();
        // The displays stand at x = 160 - 300 = -140 and 160 + 300 = 460.
        foreach (var x in new[] { -Size, Size })
            camera.AddRawImageForDisplay(new Node("display", stage.Table) { LocalPosition = new(s_middle + new Vector2(x, 0), 0) }.Add<SpriteRenderer>(), Size);
        var adapter = stage.Table.Add<SampleDeviceCameraAdapter>(adapter => adapter.deviceWebCam = camera);
        var pictures = 0;
        // Counts updates from now on; the button below reads the same variable.
        adapter.OnTextureUpdated.Subscribe(_ => pictures++).AddTo(stage.Table);
        stage.Button("look", () => Look().Forget());
        stage.Button("look the other way", () => camera.ChangeSelectCamera(camera.SelectCameraType.Toggle(), playCamera: true).Forget());
        stage.Button("look away", camera.StopCamera);
        stage.Button("what was seen?", () => stage.Text = $"{pictures} pictures of {adapter.GetCameraTextureSize():0}");

        async Task Look()
        {
            // The adapter is awaited before the camera is asked to play.
            await adapter.ReadyAsync();
            await camera.PermissionCheck(playCamera: true);
            // The piece may have been closed during the awaits, so both are checked before the
            // text is set. If nothing plays, the permission tells a missing camera from a refused
            // one.
            if (stage.IsAlive && camera.IsAlive)
                stage.Text = camera.IsPlaying ? "Both displays show it." : camera.PermissionState ? "There is no camera." : "It may not be used.";
        }
    }

    /// <summary>
    /// Not static, because the sound's address begins with this scene's Code.
    /// </summary>
    private void ShowFanfare(KitStage stage)
    {
        var button = stage.Table.Add<BgmButton>(own => (own.testAudio, own.address) = (stage.Table.Add<SoundSource>(), $"{Code}/{Tool_SoundKey.fanfare}"));
        stage.Button("fanfare", () => button.OnClick().Forget());
    }
}
