namespace Tovana.Common.Script.BaseFramework.Etc.SortingLayer;

/// <summary>Gives a thing its rank by where it is, again whenever it moves.</summary>
public abstract class LayerSorterBase : Component
{
    /// <summary>Whether it is enough to do so once.</summary>
    public bool runOnlyOnce;
    public SortingAxis sortingAxis = SortingAxis.Y;

    public event Action<float>? OnSortingOrderChange;

    /// <summary>The last rank.</summary>
    public float Order { get; protected set; }

    public abstract void UpdateSortOrder(Node node);

    protected override void OnEnable()
    {
        UpdateSortOrder(Node);
        if (runOnlyOnce)
            Destroy();
        else
            Node.GetOrAdd<TransformChangeDetector>().PositionChangeEvent += UpdateSortOrder;
    }

    protected override void OnDisable()
    {
        if (Node.Get<TransformChangeDetector>() is { } detector)
            detector.PositionChangeEvent -= UpdateSortOrder;
    }

    protected virtual void SetOrder(float order)
    {
        Order = order;
        OnSortingOrderChange?.Invoke(order);
    }
}
