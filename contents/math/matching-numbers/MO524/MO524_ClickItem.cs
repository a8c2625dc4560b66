namespace Tovana.Contents.Math.MO524.Scripts;

/// <summary>A card with a number and as many dots. Two that make ten leave the table together.</summary>
public sealed class MO524_ClickItem : Component
{
    private const float Lift = 26;

    private bool _isSelected;

    public int number;
    public Node glow = null!;

    public bool IsDone { get; private set; }

    public bool IsSelected
    {
        get => _isSelected;
        set
        {
            if (_isSelected == value)
                return;
            (_isSelected, glow.IsSwitchedOn) = (value, value);
            Node.MoveBy(new(0, value ? Lift : -Lift), 0.2f);
        }
    }

    public void Finish() => IsDone = true;

    protected override void OnCreate() => glow.IsSwitchedOn = false;
}
