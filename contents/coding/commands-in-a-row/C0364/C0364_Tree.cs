/*
 * Draws the whole question tree once, when Add makes the node, its card and this component and
 * then calls Draw. Draw lays two lines for each branch: a pale one that stays at full length, and
 * a coloured one that is kept in _ways and starts with no length. OnLine stretches a coloured line
 * to show a step, and SetDefaultAni shrinks them all again. Portraits from ActiveCircle hang on
 * the leaves and outlast that reset.
 */
namespace Tovana.Contents.Coding.C0364;

/// <summary>A map of all questions. It draws the way that was taken, and keeps the animals that were found.</summary>
public sealed class C0364_Tree : Component
{
    public const float Width = 1120, Height = 560;

    private const float DrawSeconds = 0.5f, LeafSize = 112, QuestionSize = 60, LineWidth = 14;

    /// <summary>
    /// Keys are the node numbers of QuestionTree, so the branch to a node starts at the place of
    /// node / 2. 12 and 13 are left out because 6 has no question and is a leaf.
    /// </summary>
    private static readonly Dictionary<int, Vector2> s_places = new()
    {
        [1] = new(10, 215),
        [2] = new(-235, 90),
        [3] = new(275, 90),
        [4] = new(-390, -40),
        [5] = new(-75, -40),
        [6] = new(155, -40),
        [7] = new(395, -40),
        [8] = new(-470, -185),
        [9] = new(-315, -185),
        [10] = new(-155, -185),
        [11] = new(0, -185),
        [14] = new(320, -185),
        [15] = new(475, -185),
    };

    private static readonly Picture s_line = Picture.Draw("branch of a tree", 100, LineWidth, static p => p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(100, LineWidth)), LineWidth / 2), Color.White));

    private readonly Dictionary<int, SpriteRenderer> _ways = [], _places = [];
    private int _order;

    public static C0364_Tree Add(Node parent, Vector2 at, float size, int order)
    {
        var node = new Node("tree of questions", parent) { LocalPosition = new(at, 0), LocalScale = new(size) };
        node.Picture(Things.Card("", Colors.Blue, Width, Height), default, order: order).OnPosts();
        var tree = node.Add<C0364_Tree>();
        tree.Draw(order + 1);
        return tree;
    }

    /// <summary>Forgets the way, and keeps the animals.</summary>
    public void SetDefaultAni()
    {
        foreach (var way in _ways.Values)
            way.Node.LocalScale = new(0, 1, 1);
    }

    /// <summary>Shows where all ways begin.</summary>
    public Tween Begin() => _places[QuestionTree.Root].Node.Pulse(1.5f, DrawSeconds);

    /// <summary>Draws the branch that leads to a node.</summary>
    public Tween OnLine(int node)
    {
        // The root has no entry in _ways, so node must be above 1. The place pulses for 1 second
        // but the returned tween takes 0.5, so whoever awaits it goes on during the pulse.
        var way = _ways[node].Node;
        _places[node].Node.Pulse(1.25f, DrawSeconds * 2);
        return way.ScaleTo(new Vector3(LengthTo(node) / s_line.Size.X, 1, 1), DrawSeconds);
    }

    /// <summary>An animal was found there.</summary>
    public void ActiveCircle(C0364_AnimalData animal)
    {
        var leaf = _places[animal.GoalIndex];
        leaf.Node.Picture(ClueCards.Portrait(animal), default, LeafSize * 0.86f, _order + 3);
        leaf.Node.PopUp();
    }

    private static float LengthTo(int node) => Vector2.Distance(s_places[node / 2], s_places[node]);

    private void Draw(int order)
    {
        _order = order;
        foreach (var (node, place) in s_places)
        {
            if (node > QuestionTree.Root)
            {
                // Each layer lies one order higher: pale line, coloured line, place, and later the
                // portrait at _order + 3.
                AddWay(node, Colors.Blue.Lighter(0.72f), order).Node.LocalScale = new(LengthTo(node) / s_line.Size.X, 1, 1);
                _ways[node] = AddWay(node, QuestionTree.IsYes(node) ? Colors.Green : Colors.Red, order + 1);
            }
            var isLeaf = !QuestionTree.Questions.ContainsKey(node);
            _places[node] = Node.Picture(isLeaf ? Things.NumberBall("?", Colors.Purple, LeafSize) : Things.NumberBall("", Colors.Yellow, QuestionSize), place, order: order + 2);
        }
        SetDefaultAni();
    }

    /// <summary>It grows from the question towards the answer.</summary>
    private SpriteRenderer AddWay(int node, Color color, int order)
    {
        var (from, to) = (s_places[node / 2], s_places[node]);
        var way = Node.Picture(s_line, from, order: order);
        (way.Sprite, way.Color) = (new Sprite(s_line) { Pivot = new(0, 0.5f), PixelsPerUnit = 1 }, color);
        // The pivot at the left end keeps the line fixed at its question while it turns and grows;
        // for node 2 the angle is about -153 degrees.
        way.Node.LocalAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(to.Y - from.Y, to.X - from.X)));
        return way;
    }
}
