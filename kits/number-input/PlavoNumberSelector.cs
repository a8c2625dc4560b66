using System.Globalization;

namespace Tovana.Modules.Common.Plavo.NumberInput;

/// <summary>A pad with the ten digits, a key that takes the last one back, and one that says "done".</summary>
public sealed class PlavoNumberSelector : Component
{
    private static readonly Dictionary<int, EButtonType[]> s_rows = new()
    {
        [1] =
        [
            EButtonType.No1, EButtonType.No2, EButtonType.No3, EButtonType.No4, EButtonType.No5, EButtonType.No6,
            EButtonType.No7, EButtonType.No8, EButtonType.No9, EButtonType.No0, EButtonType.Erase, EButtonType.Confirm,
        ],
        [2] =
        [
            EButtonType.No1, EButtonType.No2, EButtonType.No3, EButtonType.No4, EButtonType.No5, EButtonType.Erase,
            EButtonType.No6, EButtonType.No7, EButtonType.No8, EButtonType.No9, EButtonType.No0, EButtonType.Confirm,
        ],
        [4] =
        [
            EButtonType.No1, EButtonType.No2, EButtonType.No3, EButtonType.No4, EButtonType.No5, EButtonType.No6,
            EButtonType.No7, EButtonType.No8, EButtonType.No9, EButtonType.Erase, EButtonType.No0, EButtonType.Confirm,
        ],
    };

    private readonly Dictionary<EButtonType, Node> _keys = [];

    /// <summary>Told of each key that the child presses.</summary>
    public event Action<EButtonType>? Clicked;

    /// <summary>The keys with a number.</summary>
    public IEnumerable<Node> Digits => Enumerable.Range(0, 10).Select(digit => _keys[(EButtonType)digit]);

    /// <summary>Puts a pad into the scene, held by its middle.</summary>
    /// <param name="rows">Four short rows, two long ones, or a single one.</param>
    public static PlavoNumberSelector Add(Node parent, Vector2 at, Color? color = null, int order = 60, int rows = 4)
    {
        var pad = new Node("number pad", parent) { LocalPosition = new(at, 0) }.Add<PlavoNumberSelector>();
        var keys = s_rows[rows];
        var board = Things.Keypad(keys.Length / rows, rows, color);
        pad.Node.Picture(board, Vector2.Zero, order: order);
        foreach (var (key, place) in keys.Zip(Arrange.Rows(keys.Length, rows, new(Things.KeyStep))))
        {
            var look = key switch
            {
                EButtonType.Erase => Things.Key(Symbol.Eraser, Colors.Orange),
                EButtonType.Confirm => Things.Key(Symbol.Check, Colors.Green),
                _ => Things.Key($"{(int)key}"),
            };
            pad.Wire(key, pad._keys[key] = pad.Node.Picture(look, place, order: order + 1).Node);
        }
        return pad;
    }

    public Node GetButton(EButtonType type) => _keys[type];

    /// <summary>The key that leads on from what is typed to a number.</summary>
    public Node NextButton(string typed, string number) => GetButton(
        !number.StartsWith(typed, StringComparison.Ordinal) ? EButtonType.Erase
        : typed.Length == number.Length ? EButtonType.Confirm
        : (EButtonType)(number[typed.Length] - '0'));

    /// <summary>Numbers as long as the right one, but wrong: one less and one more.</summary>
    public IEnumerable<Move> Mistakes(string number) =>
        from wrong in new[] { int.Parse(number, CultureInfo.InvariantCulture) - 1, int.Parse(number, CultureInfo.InvariantCulture) + 1 }
        let digits = wrong.ToString(CultureInfo.InvariantCulture)
        where wrong >= 0 && digits.Length == number.Length
        select new Move.Type(digits, [.. digits.Select(digit => GetButton((EButtonType)(digit - '0'))), GetButton(EButtonType.Confirm)]);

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
