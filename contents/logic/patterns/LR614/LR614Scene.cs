namespace Tovana.Contents.Logic.LR614;

/// <summary>Eight machines side by side, each with somebody in it who is still white.</summary>
public sealed class LR614Scene : Lecture
{
    private const float Floor = -330, PanelAt = -437, ButtonsApart = 196, SlideSeconds = 2;

    private static readonly Color[] s_colors = [Colors.Red, Colors.Green, Colors.Yellow, Colors.Purple, Colors.Brown];

    private static readonly ShapePattern[] s_patterns = [ShapePattern.Dots, ShapePattern.Stripes, ShapePattern.Zigzag];

    /// <summary>In each place a machine: its own colour, who is in it, what it did to the thing on its card, and which colours the child chooses from.</summary>
    private static readonly (Backdrop Where, Color Machine, ShapeFriend Friend, Ware Ware, Look Look, int[] Colors, string Task, string Done)[] s_machines =
    [
        (Backdrops.ConveyorHall, Colors.Blue, Friend(Shape.Circle(150)), Ware.Ball, new(Colors.Red), [2, 0, 1], LR614_SoundKey.narr_1, LR614_SoundKey.Done1),
        (Backdrops.Playground, Colors.Orange, Friend(Shape.Rounded(14, new(0, 170), new(185, -140), new(-185, -140))), Ware.Balloon, new(Colors.Green), [3, 4, 1, 0], LR614_SoundKey.narr_3, LR614_SoundKey.Done2),
        (Backdrops.FarmYard, Colors.Pink, Friend(Craft.Box(0, 0, 290, 290, 16)), Ware.Egg, new(Color.White, ShapePattern.Dots), [], LR614_SoundKey.narr_2, LR614_SoundKey.Done3),
        (Backdrops.Beach, Colors.Green, Friend(Shape.Ellipse(Rect.Around(default, new(316, 262)))), Ware.Kite, new(Color.White, ShapePattern.Zigzag), [], LR614_SoundKey.narr_4, LR614_SoundKey.Done4),
        (Backdrops.SnowField, Colors.Purple, Friend(Polygon(5)), Ware.Shirt, new(Colors.Yellow, ShapePattern.Stripes), [0, 2, 1], LR614_SoundKey.narr_5, LR614_SoundKey.Done5),
        (Backdrops.Cafe, Colors.Steel, Friend(Polygon(6)), Ware.Cup, new(Colors.Purple, ShapePattern.Dots), [3, 4, 2], LR614_SoundKey.narr_6, LR614_SoundKey.Done6),
        (Backdrops.Street.In(Season.Autumn), Colors.Red, Friend(Shape.Rounded(14, new(-110, 140), new(110, 140), new(180, -140), new(-180, -140))), Ware.Umbrella, new(Colors.Brown, ShapePattern.Zigzag), [1, 3, 4], LR614_SoundKey.narr_7, LR614_SoundKey.Done7),
        (Backdrops.AmusementPark, Colors.Yellow, Friend(Polygon(8)), Ware.Flag, new(Colors.Green, ShapePattern.Stripes), [1, 3, 2], LR614_SoundKey.narr_8, LR614_SoundKey.Done8),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.Slides(SlideSeconds);
        foreach (var (i, machine) in s_machines.Index())
            scene.Stage<LR614_Stage>(stage =>
            {
                stage.Node.LocalPosition = new(i * Backdrop.Width, 0, 0);
                machine.Where.AddTo(stage.Node);
                stage.currentMachine = LR614_Machine.Add(stage.Node, machine.Machine, machine.Friend, machine.Ware, machine.Look, new(0, Floor), order: 10);
                stage.danceParticle = stage.Node.Effect(Particles.Confetti);
                (stage.task, stage.ending) = (machine.Task, machine.Done);
                AddButtons(stage, machine.Machine, machine.Colors, machine.Look);
            });
    }

    /// <summary>First the colours, and then the patterns, if the machine gives them.</summary>
    private static void AddButtons(LR614_Stage stage, Color color, int[] colors, Look look)
    {
        var panel = stage.quizItemPanel = new Node("panel", stage.Node) { LocalPosition = new(0, PanelAt, 0) };
        panel.Picture(MachineParts.Panel(color), default, 210, order: 30);
        ShapePattern[] patterns = look.Pattern == ShapePattern.Plain ? [] : s_patterns;
        Vector2 gap = new(patterns.Length > 0 && colors.Length > 0 ? 26 : 0, 0);
        var places = Arrange.Row(colors.Length + patterns.Length, ButtonsApart);
        foreach (var (place, own) in places.Zip(Game.Current.Random.Shuffle(colors).Select(static i => s_colors[i])))
            Add(LR614_IconBtn.Add(panel, own, place - gap, order: 31), own == look.Color);
        foreach (var (place, own) in places[colors.Length..].Zip(Game.Current.Random.Shuffle(patterns)))
            Add(LR614_IconBtn.Add(panel, own, place + gap, order: 31), own == look.Pattern);

        void Add(Node button, bool isRight)
        {
            stage.choices.Add(button);
            if (isRight)
                stage.answers.Add(button);
        }
    }

    private static ShapeFriend Friend(Shape outline) => new("friend", Color.White, outline);

    private static Shape Polygon(int corners) => Shape.Regular(corners, 165);
}
