namespace Tovana.Contents.Social.SE405;

/// <summary>A heap of things on the floor, and the places where they belong. First the heap is tapped as a whole, then its things are tidied up.</summary>
public sealed class SE405_Play : Component
{
    public SE405_Item[] items = [];
    public SE405_Slot[] slots = [];

    /// <summary>What swells while the task is said.</summary>
    public Node[] told = [];

    /// <summary>The keys of the task, of what is said when all is in its place, and when something from another heap is brought here.</summary>
    public string task = "", praise = "", owner = "";

    /// <summary>The middle of what is seen while the child tidies up here, and where the friend stands then.</summary>
    public Vector2 middle, friendAt;

    /// <summary>Told when the child takes the last thing that lies about, with the place where it lay.</summary>
    public event Action<Vector3>? LastTaken;

    /// <summary>Told when the child taps the heap; null while no heap is chosen.</summary>
    public Action? Chosen { get; set; }

    public bool IsTidy => Array.TrueForAll(items, static item => item.Place is not null);

    /// <summary>Whether its things can be taken one by one; else it is a heap.</summary>
    public bool IsOpen
    {
        set
        {
            foreach (var item in items)
                item.Enabled = value;
            foreach (var slot in slots)
                slot.Node.IsSwitchedOn = value;
        }
    }

    protected override void OnCreate()
    {
        var heap = Node.Add<ClickableObject>();
        heap.ClickPredicate += (_, _) => Chosen is not null && Interact.Above(Node) is { CanInteractAndNotInteracting: true };
        heap.OnClick += (_, _) => Chosen?.Invoke();
        foreach (var item in items)
            item.OnBeginDragEvent += (_, _) =>
            {
                if (items.Count(static other => other.Place is null) == 1)
                    LastTaken?.Invoke(Node.ToWorld(item.Home));
            };
        IsOpen = false;
    }
}
