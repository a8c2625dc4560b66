namespace Tovana.Contents.Math.Clocks;

/// <summary>A part of a clock that waits among others. It has to be pulled out, and while the child has it, one still sees pale where it belongs.</summary>
public abstract class BoxedPart : StretchingPiece
{
    private const float IconSeconds = 0.3f, Smallest = 0.2f, Pale = 0.5f;

    private Node? _icon;

    /// <summary>Draws it once more, for the time in which it is away.</summary>
    protected abstract void Draw(Node icon);

    protected override void OnCreate()
    {
        base.OnCreate();
        CameHome += () => _icon?.IsSwitchedOn = false;
        Settled += () => _icon?.ScaleTo(0, IconSeconds).OnComplete(() => _icon?.IsSwitchedOn = false);
    }

    protected override void ComeOut()
    {
        if (_icon is null)
        {
            _icon = new Node($"icon of {Node.Name}", Node.Parent) { LocalPosition = Home };
            Draw(_icon);
            _icon.ExSetAlpha(Pale);
        }
        _icon.IsSwitchedOn = true;
        _icon.ScaleTo(1, IconSeconds).From(new Vector3(Smallest)).Ease(Ease.OutBack);
    }
}
