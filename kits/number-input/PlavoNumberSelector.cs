namespace Tovana.Modules.Common.Plavo.NumberInput;

/// <summary>A pad with the ten digits, a key that takes the last one back, and one that says "done".</summary>
public sealed class PlavoNumberSelector : Component
{
    private static readonly EButtonType[] s_order =
    [
        EButtonType.No1, EButtonType.No2, EButtonType.No3, EButtonType.No4, EButtonType.No5, EButtonType.No6,
        EButtonType.No7, EButtonType.No8, EButtonType.No9, EButtonType.Erase, EButtonType.No0, EButtonType.Confirm,
    ];

    private readonly Dictionary<EButtonType, Node> _keys = [];

    /// <summary>Told of each key that the child presses.</summary>
    public event Action<EButtonType>? Clicked;

    /// <summary>Puts a pad into the scene, held by its middle.</summary>
    public static PlavoNumberSelector Add(Node parent, Vector2 at, Color? color = null, int order = 60)
    {
        var pad = new Node("number pad", parent) { LocalPosition = new(at, 0) }.Add<PlavoNumberSelector>();
        var board = Things.Keypad(color: color);
        pad.Node.Picture(board, Vector2.Zero, board.Size.Y, order);
        foreach (var (key, place) in s_order.Zip(Arrange.Rows(s_order.Length, 4, new(Things.KeyStep))))
        {
            var look = key switch
            {
                EButtonType.Erase => Things.Key(Symbol.Eraser, Colors.Orange),
                EButtonType.Confirm => Things.Key(Symbol.Check, Colors.Green),
                _ => Things.Key($"{(int)key}"),
            };
            pad.Wire(key, pad._keys[key] = pad.Node.Picture(look, place, look.Size.Y, order + 1).Node);
        }
        return pad;
    }

    public Node GetButton(EButtonType type) => _keys[type];

    private void Wire(EButtonType type, Node key)
    {
        var touch = key.Add<ClickableObject>();
        touch.ClickPredicate += (_, _) => Interact.Above(Node) is null or { CanInteractAndNotInteracting: true };
        touch.OnClick += (_, _) =>
        {
            Interact.Above(Node)?.ClickInteraction();
            key.Pulse(0.9f, 0.2f);
            Clicked?.Invoke(type);
        };
    }
}
