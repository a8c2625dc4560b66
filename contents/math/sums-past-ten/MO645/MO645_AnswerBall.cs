namespace Tovana.Contents.Math.MO645;

/// <summary>A ball with a question mark, which becomes the answer.</summary>
public sealed class MO645_AnswerBall : Component
{
    private Node _question = null!, _answer = null!;

    public static MO645_AnswerBall Add(Node stage, int answer, Vector2 at, float size)
    {
        var node = new Node($"answer {answer}", stage) { LocalPosition = new(at, 0) };
        return node.Add<MO645_AnswerBall>(ball =>
        {
            ball._question = node.Picture(Things.NumberBall("?", Colors.Purple), default, size, order: 9).Node;
            ball._answer = node.Picture(Things.NumberBall($"{answer}", Colors.Purple), default, size, order: 10).Node;
        });
    }

    public void ShowAnswer()
    {
        (_question.IsSwitchedOn, _answer.IsSwitchedOn) = (false, true);
        Node.Pulse(1.35f, 0.6f);
    }

    protected override void OnCreate() => _answer.IsSwitchedOn = false;
}
