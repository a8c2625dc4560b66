namespace Tovana.Contents.Social.SE405;

/// <summary>A shelf, a rail or a place for a pair of shoes.</summary>
public sealed class SE405_Slot : DropPlace
{
    public int pairNum;

    /// <summary>What is said when something else is brought here.</summary>
    public string wrong = "";

    /// <summary>What shows that there is still room, one for each thing.</summary>
    public Node[] vacancies = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        // Even where all is in its place, the child hears why something else doesn't belong there.
        Room = int.MaxValue;
        Takes = piece => piece is SE405_Item item && item.pairNum == pairNum;
        Changed += () =>
        {
            foreach (var (i, vacancy) in vacancies.Index())
                vacancy.IsSwitchedOn = i >= Pieces.Count;
        };
    }
}
