using Tovana.Stock;

namespace Tovana.SchoolDebug.Playground;

/// <summary>A long list of food to choose from.</summary>
internal sealed class PlaygroundMenu(Node cell, IReadOnlyList<string> pictures, Action<string> choose) : IListSource
{
    private const float CellSize = 190;

    public int Count => pictures.Count;

    public static void AddTo(Graphic panel, Action<string> choose)
    {
        var cell = panel.Panel(Color.Clear, name: "Cell");
        cell.Image(new Sprite(Pictures.Get("red apple")), "Picture").Place(Corner.Middle, size: new(CellSize * 0.8f)).IsTarget = false;
        cell.Button();
        cell.Node.IsSwitchedOn = false;
        panel.List(new PlaygroundMenu(cell.Node, [.. Pictures.Tagged("fruit").Select(static picture => picture.Name)], choose), cornerRadius: 30).Fill(24, 24, 24, 24);
    }

    public float SizeOf(int index) => CellSize;

    public Node TemplateOf(int index) => cell;

    public void Show(int index, Node shown)
    {
        shown.Child("Picture")!.Get<Image>()!.Sprite = new Sprite(Pictures.Get(pictures[index]));
        var clicked = shown.Get<Button>()!.Clicked;
        clicked.Clear();
        clicked.Subscribe(() => choose(pictures[index]));
    }
}
