namespace Tovana.Contents.Math.MO648.Scripts;

/// <summary>A friend's shelf. It takes blocks as long as they aren't too many; ten small ones become a rod.</summary>
public sealed class MO648_Side : Component
{
    private const int Ten = 10;

    private bool _isRodMeant;

    /// <summary>How many blocks the friend wants.</summary>
    public int number;

    public Blocks blocks = null!;
    public SkeletonRenderer friend = null!;

    public DropPlace Place { get; private set; } = null!;

    public bool IsDone => blocks.Number == number;

    /// <summary>Whether a rod would fit if there were fewer small blocks.</summary>
    public bool LacksRod => number - (blocks.Rods.Count * Ten) >= Ten;

    /// <summary>The small blocks that have to go before a rod fits. There are none until the child has tried one.</summary>
    public IEnumerable<Node> InTheWay => _isRodMeant && LacksRod ? blocks.Ones.TakeLast(blocks.Number + Ten - number) : [];

    /// <summary>The child wants to add a rod, and not ten small blocks.</summary>
    public void MeanRod() => _isRodMeant = true;

    public bool Has(Node block) => blocks.Rods.Contains(block) || blocks.Ones.Contains(block);

    public bool HasRoomFor(int more) => blocks.Number + more <= number;

    /// <summary>Keeps a block. The rod that ten ones have become is a new one, and is returned.</summary>
    public Node? Keep(Node block, bool isRod)
    {
        // Whoever goes on with small blocks wants to keep them.
        _isRodMeant = false;
        blocks.Take([block], isRod).Forget();
        if (blocks.Ones.Count < Ten)
            return null;
        var rod = blocks.Join();
        rod.Pulse(1.15f);
        blocks.Tidy().Forget();
        return rod;
    }

    public void GiveBack(Node block)
    {
        blocks.Remove(block);
        block.Destroy();
        blocks.Tidy().Forget();
    }

    protected override void OnCreate() => Place = Node.Add<DropPlace>(static place => (place.Room, place.Spot) = (int.MaxValue, null));
}
