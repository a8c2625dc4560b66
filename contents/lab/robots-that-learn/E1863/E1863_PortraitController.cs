namespace Tovana.Contents.Exp.E1863.Scripts;

/// <summary>Beside the report one sees who explains it.</summary>
public sealed class E1863_PortraitController : Component
{
    private const float Size = 300, PopSeconds = 0.3f;

    private readonly Dictionary<ECharacterType, Node> _portraits = [];

    public static E1863_PortraitController Add(Node parent, Vector2 at, int order)
    {
        var node = new Node("portraits", parent) { LocalPosition = new(at, 0) };
        return node.Add<E1863_PortraitController>(own =>
        {
            foreach (var (who, figure, wall) in new (ECharacterType, SkeletonData, uint)[]
            {
                (ECharacterType.Farmer, Guests.Get("farmer"), 0xBFE0A0), (ECharacterType.FarmFarm, Guests.Get("farm robot"), 0xFFE08A), (ECharacterType.Bimo, Cast.Bimo, 0xF9C9A8),
            })
                own._portraits[who] = SpeakerWindow.Add(node, figure, Color.Rgb(wall), default, Size, order);
        });
    }

    /// <summary>Only this one looks out.</summary>
    public void Show(ECharacterType characterType)
    {
        foreach (var (who, portrait) in _portraits)
            portrait.IsSwitchedOn = who == characterType;
        _portraits[characterType].PopUp(PopSeconds);
    }

    public void HideAll()
    {
        foreach (var portrait in _portraits.Values)
            portrait.IsSwitchedOn = false;
    }

    protected override void OnCreate() => HideAll();
}
