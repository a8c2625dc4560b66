namespace Tovana.Contents.Math.MN481;

/// <content>Looks at what the child draws, and at the way to the next goal.</content>
public abstract partial class MN481_BaseStage
{
    private const float FollowSeconds = 1, Margin = 110;

    /// <summary>So far the button in the upper right corner reaches into the screen, and so much room a dot needs beside it.</summary>
    private const float Corner = 215, BesideCorner = 85;

    private Sequence? _travel;

    /// <summary>Half the height of what the camera shows while the child draws.</summary>
    protected abstract float OrthoSizeTarget { get; }

    /// <summary>Whether the scenery goes on to the sides.</summary>
    protected virtual bool IsEndless => false;

    protected Camera Camera => Game.Screen.MainCamera!;

    /// <summary>Where one goal can't be seen from the last one, it is more.</summary>
    private float HeightOfView
    {
        get
        {
            var way = PlaceOf(dotController.Dots[dotController.targetNumberIndex]) - PlaceOf(dotController.Dots[dotController.targetNumberIndex - dotController.step]);
            var half = (Vector2.Abs(way) / 2) + new Vector2(Margin);
            return MathF.Max(OrthoSizeTarget, MathF.Min(Screen.Height / 2, MathF.Max(half.Y, half.X / Camera.Aspect)));
        }
    }

    /// <summary>The middle of the view at a dot, before it is moved so that the way to the next goal is seen.</summary>
    protected virtual Vector2 ViewOf(PathDot current) => PlaceOf(current) * new Vector2(0.66f, 0.5f);

    /// <summary>Looks at the present dot, and shows as much as possible of the way to the next goal.</summary>
    protected void CameraMove(float seconds = FollowSeconds)
    {
        var height = HeightOfView;
        var width = height * Camera.Aspect;
        var current = dotController.CurrentDot ?? dotController.Dots[0];
        var place = ViewOf(current);
        var goal = PlaceOf(dotController.Dots[dotController.targetNumberIndex]);
        foreach (var dot in new[] { goal, PlaceOf(dotController.NextDot ?? current), PlaceOf(current) })
            place = Vector2.Clamp(place, dot - new Vector2(width - Margin, height - Margin), dot + new Vector2(width - Margin, height - Margin));
        // Beyond the scenery there is nothing to see.
        var most = new Vector2(IsEndless ? float.MaxValue : (Backdrop.Width / 2) - width, (Backdrop.Height / 2) - height);
        place = Vector2.Clamp(place, -most, most);
        var corner = (Corner * height * 2 / Screen.Height) + BesideCorner;
        if (goal.Y > place.Y + height - corner)
            place.X = MathF.Min(MathF.Max(place.X, goal.X + corner - width), MathF.Min(most.X, PlaceOf(current).X + width - Margin));
        Travel(place, height, seconds);
    }

    protected void Travel(Vector2 place, float size, float seconds)
    {
        _travel?.Kill();
        _travel = Camera.GoTo(new(place, size, Seconds: seconds));
    }
}
