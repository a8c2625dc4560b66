namespace Tovana.Contents.Coding.C0464;

/// <summary>What somebody carries on the back: it grows up to five pieces.</summary>
public sealed class Load : Component
{
    private const int Most = 5;
    private const float Height = 250, BackAt = 130, BackHeight = 215, BackFromBehind = 112;

    private SkeletonRenderer _figure = null!;
    private Picture _crop = null!;
    private int _stackSize;
    private Vector3 _heading;

    /// <summary>How many pieces one sees, at most five.</summary>
    public int StackSize
    {
        get => _stackSize;
        set
        {
            _stackSize = Math.Min(value, Most);
            Show();
        }
    }

    public static Load Add(Node figure, Picture crop) => figure.Add<Load>(load => (load._figure, load._crop) = (figure.Get<SkeletonRenderer>()!, crop));

    /// <summary>Whoever goes away from us shows the back, and all that hangs there.</summary>
    public void Turn(Vector3 heading)
    {
        _heading = heading;
        Show();
    }

    private void Show()
    {
        var stack = _stackSize > 0 ? FieldPictures.Stack(_crop, _stackSize) : null;
        var isFromBehind = _heading.Y > MathF.Abs(_heading.X);
        _figure.Put(Fit.Behind, isFromBehind ? null : stack, Height, new(-BackAt, BackHeight));
        _figure.Put(Fit.Before, isFromBehind ? stack : null, Height, new(0, BackFromBehind));
    }
}
