namespace Tovana.Modules.Ulvi.Common.FieldObjectBinder;

/// <summary>
/// All components of a kind in a tree, found when the field is bound, and prepared once:
/// <c>private readonly UlviFieldObject&lt;SpriteRenderer&gt; _stars = new UlviFieldObject&lt;SpriteRenderer&gt;().SetFindName("star", true).SetActive(false);</c>
/// </summary>
public sealed class UlviFieldObject<T> : UlviFieldObjectBinder where T : Component
{
    private readonly List<Action<T>> _postProcessing = [];
    private List<T> _components = [];
    private Func<string, bool> _isFound = static _ => true;

    /// <summary>Only those of nodes with this name, or with it as a part of theirs.</summary>
    public UlviFieldObject<T> SetFindName(string findName, bool findContains = false)
    {
        _isFound = name => findContains ? name.Contains(findName, StringComparison.Ordinal) : name == findName;
        return this;
    }

    public UlviFieldObject<T> SetSortingOrder(int sortingOrder) => Then(found =>
    {
        if (found.Node.Get<Renderer>() is { } renderer)
            renderer.SortingOrder = sortingOrder;
    });

    public UlviFieldObject<T> SetActive(bool activate) => Then(found => found.Node.IsSwitchedOn = activate);

    public UlviFieldObject<T> SetParent(Node parent) => Then(found => found.Node.Parent = parent);

    public IReadOnlyList<T> GetComponents() => _components;

    public override void Init(Node transform)
    {
        _components = [.. transform.FindAll<T>().Where(found => _isFound(found.Node.Name))];
        if (_components.Count == 0)
        {
            transform.Game.Log.Warning($"No {typeof(T).Name} is found at \"{transform.Name}\".");
            return;
        }
        foreach (var step in _postProcessing)
            _components.ForEach(step);
        _postProcessing.Clear();
    }

    private UlviFieldObject<T> Then(Action<T> step)
    {
        _postProcessing.Add(step);
        return this;
    }
}
