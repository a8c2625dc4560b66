namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>One of many things of several kinds. It is carried to where it belongs, or tapped.</summary>
public sealed class KindPiece : LoosePiece
{
    /// <summary>From 0 on.</summary>
    public int kind;

    /// <summary>Whether it jumps into its place also when it is let go right there.</summary>
    public bool alwaysJumps;

    /// <summary>What is seen of it only while it waits to be taken.</summary>
    public Node[] marks = [];

    private const float JumpFrom = 200, JumpHeight = 170, JumpSeconds = 0.5f;

    public void ShowMarks(bool areSeen)
    {
        foreach (var mark in marks)
            mark.IsSwitchedOn = areSeen;
    }

    /// <summary>From afar it jumps into its place.</summary>
    protected override Tween Enter(DropPlace place, Vector3 spot)
    {
        var start = Node.Position;
        return !alwaysJumps && Vector3.Distance(start, place.Node.ToWorld(spot)) < JumpFrom ? base.Enter(place, spot) : Tween.Between(0, 1, JumpSeconds, Fly).On(Node);

        void Fly(float done)
        {
            if (place.IsAlive)
                Node.Position = Vector3.Lerp(start, place.Node.ToWorld(spot), done) + new Vector3(0, 4 * JumpHeight * done * (1 - done), 0);
        }
    }
}
