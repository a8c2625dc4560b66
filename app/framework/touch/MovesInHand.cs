namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Friends who are carried live in the hand, too.</summary>
public static class MovesInHand
{
    /// <summary>It does the one thing in the hand and the other on its way home, and idles there.</summary>
    public static void Moves(this LoosePiece piece, string inHand, string homeward = "idle")
    {
        piece.OnBeginDragEvent += (_, _) => Play(inHand);
        piece.OnEndDragEvent += (_, _) => Play(homeward);
        piece.CameHome += () => Play("idle");

        void Play(string animation) => piece.Node.Find<SkeletonRenderer>()?.State.Set(0, animation, loop: true);
    }
}
