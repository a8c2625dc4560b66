namespace Tovana.Contents.Social.SE405;

/// <summary>A shelf, a rail or a place for a pair of shoes.</summary>
public sealed class SE405_Slot : DropPlace
{
    private const float FadeSeconds = 0.15f;

    public int pairNum;

    /// <summary>What is said when something else is brought here.</summary>
    public string wrong = "";

    /// <summary>What shows that there is still room, one for each thing.</summary>
    public Node[] vacancies = [];

    /// <summary>Whether a point lies on it, also while nothing can be brought here.</summary>
    public bool IsAt(Vector3 point) => Node.Get<BoxCollider>() is { } area && Rect.Around(area.Offset, area.Size).Contains(Node.ToLocal(point).AsVector2());

    protected override void OnCreate()
    {
        base.OnCreate();
        // Even where all is in its place, the child hears why something else doesn't belong there.
        Room = int.MaxValue;
        Takes = piece => piece is SE405_Item item && item.pairNum == pairNum;
        Changed += () =>
        {
            if (Pieces.Count <= vacancies.Length)
                Fill(vacancies[Pieces.Count - 1]).Forget();
        };
    }

    /// <summary>As long as the thing flies one sees where it belongs.</summary>
    private async Task Fill(Node vacancy)
    {
        await Wait.Seconds(SE405_Item.FlightSeconds, Lifetime.Token);
        vacancy.ExFadeActive(false, FadeSeconds);
    }
}
