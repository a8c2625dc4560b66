namespace Tovana.Engine;

/// <summary>Keeps the cells of a list that are not needed just now, those of each template apart.</summary>
internal sealed class CellPool
{
    private const string Name = "Recycled Cells";

    private readonly Dictionary<Node, Stack<Node>> _idle = [];
    private readonly Dictionary<Node, Node> _templates = [];
    private Node? _store;

    /// <summary>A sleeping cell made from the template, new or used before.</summary>
    public Node Take(Node template, Node parent)
    {
        if (_idle.TryGetValue(template, out var idle) && idle.TryPop(out var used))
        {
            used.SetParent(parent, keepWorldPlace: false);
            return used;
        }
        var cell = template.Copy(parent);
        cell.IsSwitchedOn = false;
        _templates[cell] = template;
        return cell;
    }

    public void Return(Node cell, Node list)
    {
        _store ??= new Node(Name, list, active: false);
        cell.IsSwitchedOn = false;
        cell.SetParent(_store, keepWorldPlace: false);
        var template = _templates[cell];
        if (!_idle.TryGetValue(template, out var idle))
            _idle[template] = idle = new Stack<Node>();
        idle.Push(cell);
    }
}
