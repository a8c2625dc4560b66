namespace Tovana.Modules.HandWriting;

/// <summary>Lays out a pad with its keys and buttons.</summary>
public static class HandWritePieces
{
    private const string Digits = "1234567890", Signs = "<=>";
    private const int PaperOrder = 30, ButtonOrder = 40, Columns = 5;
    private const float KeysWidth = 620, Height = 430, PadAt = 85, ButtonsAt = -225, Aside = 215, PriviewHeight = 170;

    /// <summary>Something to write a number or a sign on, 600 high, with keys for whoever prefers them.</summary>
    /// <param name="width">Three digits need 900.</param>
    public static HandWrite HandWrite(this Node parent, Vector2 at, float width = KeysWidth)
    {
        var node = new Node("hand write", parent) { LocalPosition = new(at, 0) };
        return node.Add<HandWrite>(own =>
        {
            (own.write, own.keypad) = (node.Pad(new(0, PadAt), new(width, Height), Colors.Blue), Keys(node));
            (own.inputKeyPadButton, own.inputWriteButton, own.eraserButton, own.successButton) = node.WritingButtons(new(-Aside, ButtonsAt), new(0, ButtonsAt), new(Aside, ButtonsAt));
        });
    }

    /// <summary>A sheet of paper to write on, without any buttons.</summary>
    public static HandWrite_Write Pad(this Node parent, Vector2 at, Vector2 area, Color color)
    {
        var node = new Node("pad", parent) { LocalPosition = new(at, 0) };
        var paper = Things.Card("", color, area.X, area.Y);
        node.Picture(paper, Vector2.Zero, order: PaperOrder);
        var size = area - new Vector2(40);
        return node.Add<HandWrite_Write>(own =>
        {
            own.number = node.Picture(paper, Vector2.Zero, size.Y, PaperOrder + 1);
            own.paint = node.PaintSurface(Vector2.Zero, size, PaperOrder + 2);
        });
    }

    /// <summary>Keys for a single digit from 1 to 9.</summary>
    public static HandWrite_Keypad DigitKeys(this Node parent, Vector2 at, Color color)
    {
        const int InRow = 3;
        var node = new Node("digits", parent) { LocalPosition = new(at, 0) };
        var board = Things.Keypad(InRow, InRow, color);
        node.Picture(board, default, order: PaperOrder);
        return node.Add<HandWrite_Keypad>(own =>
        {
            for (var i = 0; i < InRow * InRow; i++)
            {
                var look = Things.Key($"{i + 1}");
                own.keys[(char)('1' + i)] = node.Picture(look, new Vector2((i % InRow) - 1, 1 - (i / InRow)) * Things.KeyStep, order: PaperOrder + 2).Node;
            }
        });
    }

    /// <summary>The button that leads to the keys and the one that leads back stand in the same place; beside them are an eraser and "done".</summary>
    public static (Node Keys, Node Pencil, Node Eraser, Node Done) WritingButtons(this Node parent, Vector2 change, Vector2 eraser, Vector2 done) =>
    (
        Button(parent, "keys", change, Colors.Purple, static p => p.Text("123", Rect.Around(new(0, 4), new(110, 70)), Letters(50))),
        Button(parent, "pencil", change, Colors.Purple, static p => p.Draw(Pictures.Get("pencil"), Rect.Around(new(0, 4), new(76)))),
        Button(parent, "eraser", Things.Button(Symbol.Eraser, Colors.Orange, 124), eraser),
        Button(parent, "done", Things.Button(Symbol.Check, Colors.Green, 150), done)
    );

    private static HandWrite_Keypad Keys(Node parent)
    {
        var node = new Node("keypad", parent);
        var (paper, board) = (Things.Card("", Colors.Blue, KeysWidth, PriviewHeight), Things.Keypad(Columns, 2, Colors.Blue));
        node.Picture(paper, new(0, PadAt + ((Height - PriviewHeight) / 2)), order: PaperOrder);
        node.Picture(board, new(0, -10), order: PaperOrder);
        return node.Add<HandWrite_Keypad>(own =>
        {
            own.priview = node.Words("", new(0, PadAt + ((Height - PriviewHeight) / 2)), 120, Colors.Ink, PaperOrder + 1);
            foreach (var (i, digit) in Digits.Index())
                own.keys[digit] = Key(digit, new((i % Columns) - 2, 0.5f - (i / Columns)));
            foreach (var (i, sign) in Signs.Index())
                own.keys[sign] = Key(sign, new((i - 1) * 1.4f, 0));
        });

        Node Key(char sign, Vector2 place)
        {
            var look = Things.Key($"{sign}");
            return node.Picture(look, new Vector2(0, -10) + (place * Things.KeyStep), order: PaperOrder + 2).Node;
        }
    }

    private static Node Button(Node parent, string name, Vector2 at, Color color, Action<Painter> draw)
    {
        var body = Things.Button("", color, 170, 112);
        return Button(parent, name, Picture.Draw($"button with {name}", body.Size.X, body.Size.Y, p =>
        {
            body.Draw(p);
            draw(p);
        }), at);
    }

    private static Node Button(Node parent, string name, Picture look, Vector2 at)
    {
        var node = parent.Picture(look, at, order: ButtonOrder).Node;
        node.Name = name;
        return node;
    }

    private static TextStyle Letters(float size) => new() { Size = size, Color = Color.White, Align = new(0.5f) };
}
