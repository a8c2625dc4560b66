namespace Tovana.Contents.Math.MO528.Scripts;

/// <summary>A dot with a number, which glows when it has been visited.</summary>
public sealed class MO528_ClickItem : Component, IDrag, IDragEnd
{
    private readonly List<Vector3> _way = [];
    private bool _selectOn;

    public int number;
    public Node selectPanel = null!;

    public bool selectOn
    {
        get => _selectOn;
        set => _selectOn = selectPanel.IsSwitchedOn = value;
    }

    /// <summary>Told of the way of a finger that has begun here, when it is lifted.</summary>
    public event Action<IReadOnlyList<Vector3>>? Slid;

    void IDrag.OnDrag(PointerEvent pointer) => _way.Add(pointer.WorldPosition);

    void IDragEnd.OnDragEnd(PointerEvent pointer)
    {
        Slid?.Invoke([.. _way]);
        _way.Clear();
    }

    protected override void OnCreate() => selectPanel.IsSwitchedOn = false;
}
