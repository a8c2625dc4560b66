namespace Tovana.Contents.Logic.Joining;

/// <summary>Two parts that lie apart, slide together and back again. Their node is where the whole has its middle.</summary>
public sealed class TwoParts : Component
{
    private Node _first = null!, _second = null!;

    public JoinedForm Form { get; private set; } = null!;

    /// <summary>How far they are apart: from 0, joined, to 1, where they lie at first.</summary>
    public float Apart
    {
        get;
        set
        {
            field = value;
            _first.LocalPosition = new(Form.Way * value, 0);
            _second.LocalPosition = new(Form.Way * -value, 0);
        }
    }

    /// <param name="make">Makes a part below the node: a picture, or somebody who lives.</param>
    public static TwoParts Add(Node parent, JoinedForm form, Vector2 at, Func<Node, Shape, int, Node> make)
    {
        var parts = new Node(form.Name, parent) { LocalPosition = new(at, 0) }.Add<TwoParts>();
        (parts.Form, parts._first, parts._second) = (form, make(parts.Node, form.First, 0), make(parts.Node, form.Second, 1));
        parts.Apart = 1;
        return parts;
    }

    /// <summary>Slides until they are so far apart.</summary>
    public Task Slide(float apart, float seconds, Ease ease) =>
        Tween.Value(() => Apart, value => Apart = value, apart, seconds).On(Node).Ease(ease).Finished(Lifetime.Token);
}
