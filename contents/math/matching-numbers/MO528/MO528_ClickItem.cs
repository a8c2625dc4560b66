namespace Tovana.Contents.Math.MO528.Scripts;

/// <summary>A dot with a number, which glows when it has been visited.</summary>
public sealed class MO528_ClickItem : Component
{
    private bool _selectOn;

    public int number;
    public Node selectPanel = null!;

    public bool selectOn
    {
        get => _selectOn;
        set => _selectOn = selectPanel.IsSwitchedOn = value;
    }

    protected override void OnCreate() => selectPanel.IsSwitchedOn = false;
}
