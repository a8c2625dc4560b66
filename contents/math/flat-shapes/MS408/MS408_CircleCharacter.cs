namespace Tovana.Contents.Math.MS408;

/// <summary>A circle that talks, rolls and folds like paper. Folded, it still has a face.</summary>
public sealed class MS408_CircleCharacter : Component
{
    /// <summary>How often it is folded until it is a slice.</summary>
    public const int Steps = 3;

    private const float Radius = 150, LightSize = (2 * Radius) + 50, Size = 1.5f, RollSeconds = 2, GrowSeconds = 0.4f, Lift = 180, BlinkSeconds = 0.8f, RestSeconds = 0.4f;
    private const int RollTurns = 1, Order = 10, Blinks = 2;

    /// <summary>The less is left of the circle, the larger it is seen.</summary>
    private static readonly float[] s_sizes = [1, 1.3f, 1.8f];

    private readonly List<(PaperFold Fold, LivingShape Folded)> _steps = [];
    private readonly List<PaperFold> _otherWays = [];
    private SpriteRenderer _edge = null!;

    public LivingShape Shape { get; private set; } = null!;

    private static float FullTurn => MathF.Tau * Radius * Size;

    public static MS408_CircleCharacter Add(Node stage, Vector2 at, Color color)
    {
        var circle = LivingShape.Add(stage, new("vezez circle", color, Engine.Shape.Circle(Radius)), at, Size, Order);
        circle.Touchable();
        var sheet = new Node("sheet", stage) { LocalPosition = new(at, 0) };
        var character = sheet.Add<MS408_CircleCharacter>();
        character.Shape = circle;
        character._edge = AddLight(circle.Figure.Bone(ShapeFriend.Bone), Radius, 0, 360, Order + 5);
        character._edge.ExSetAlpha(0);
        var back = Colors.Yellow;
        foreach (var (axis, half) in new[] { (90f, 180f), (0, 90), (-45, 45) })
        {
            var friend = new ShapeFriend($"vezez part {half}", back, Engine.Shape.Pie(Vector2.Zero, Radius, axis - half, half));
            var folded = LivingShape.Add(stage, friend, at, Size, Order);
            AddLight(folded.Figure.Bone(ShapeFriend.Bone), Radius, axis - half, half, Order + 5);
            folded.Node.IsSwitchedOn = false;
            character._steps.Add((PaperFold.Add(sheet, Radius * Size, axis, half, half == 180 ? color : back, back, isLit: true, Order), folded));
        }
        foreach (var (axis, isLit) in new[] { (35f, true), (145, false) })
            character._otherWays.Add(PaperFold.Add(sheet, Radius * Size, axis, 180, color, back, isLit, Order));
        return character;
    }

    /// <summary>Its edge lights up some times, and stays so until the circle has been folded in another way, too: look how round!</summary>
    public async Task BlinkEdge()
    {
        await TrovikTweenPresets.Blink(_edge, Blinks, BlinkSeconds);
        _edge.FadeTo(1, BlinkSeconds);
    }

    /// <summary>Comes rolling from the left to its place.</summary>
    public async Task RollIn()
    {
        var home = Shape.Node.LocalPosition;
        Shape.Node.LocalPosition = home - new Vector3(RollTurns * FullTurn, 0, 0);
        await Shape.Node.Roll(Radius * Size, Route.Straight(home), RollSeconds).Finished(Lifetime.Token);
        Shape.Node.LocalAngles = default;
    }

    /// <summary>Rolls away to the right.</summary>
    public Task RollAway() =>
        Shape.Node.Roll(Radius * Size, Route.Straight(Shape.Node.LocalPosition + new Vector3(RollTurns * FullTurn, 0, 0)), RollSeconds).Finished(Lifetime.Token);

    /// <summary>Folds once more: to a half, a quarter and a slice.</summary>
    public async Task Fold(int step)
    {
        var (fold, folded) = _steps[step];
        await Turn(step == 0 ? Shape : _steps[step - 1].Folded, fold, true, folded);
        Grow(s_sizes[step]);
        folded.Node.Pulse(1.08f);
        await Wait.Seconds(RestSeconds, Lifetime.Token);
    }

    /// <summary>Opens up to the whole circle again.</summary>
    public async Task Unfold()
    {
        Grow(1);
        for (var step = _steps.Count - 1; step >= 0; step--)
            await Turn(_steps[step].Folded, _steps[step].Fold, false, step == 0 ? Shape : _steps[step - 1].Folded);
    }

    /// <summary>Folds about two other lines, and opens up again.</summary>
    public async Task FoldOtherWays()
    {
        foreach (var fold in _otherWays)
        {
            await Turn(Shape, fold, true, null);
            await Wait.Seconds(RestSeconds, Lifetime.Token);
            await Turn(null, fold, false, Shape);
            _edge.ExSetAlpha(0);
            await Wait.Seconds(1, Lifetime.Token);
        }
    }

    /// <summary>Light on the edge of a circle, or of a part of it.</summary>
    internal static SpriteRenderer AddLight(Node middle, float radius, float from, float sweep, int order) =>
        middle.Picture(Picture.Draw($"light on a round edge {from} {sweep}", LightSize, LightSize, p =>
        {
            var edge = sweep == 360 ? Engine.Shape.Circle(Radius) : Engine.Shape.Draw(o => o.Arc(Rect.Around(Vector2.Zero, new(2 * Radius)), from, sweep));
            p.Stroke(edge, Color.Rgb(0xFFE45C, 0.5f), 40);
            p.Stroke(edge, Color.Rgb(0xFFE45C), 20);
        }), default, LightSize * radius / Radius, order);

    private void Grow(float size)
    {
        var place = Shape.Node.LocalPosition + new Vector3(0, (size - 1) * Lift, 0);
        foreach (var part in _steps.Select(static step => step.Folded.Node).Append(Node))
        {
            part.ScaleTo(size, GrowSeconds);
            part.MoveLocalTo(place, GrowSeconds);
        }
    }

    /// <summary>The paper turns over between two moments in which it has a face.</summary>
    private static async Task Turn(LivingShape? before, PaperFold fold, bool isFolded, LivingShape? after)
    {
        Show(before, false);
        fold.Node.IsSwitchedOn = true;
        await fold.Turn(isFolded);
        if (after is null)
            return;
        fold.Node.IsSwitchedOn = false;
        Show(after, true);

        static void Show(LivingShape? shape, bool isShown)
        {
            if (shape is not null)
                shape.Node.IsSwitchedOn = isShown;
        }
    }
}
