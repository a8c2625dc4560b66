namespace Tovana.SchoolDebug.Looks;

/// <summary>In which ways children do a task: what they do is told in classes of their own.</summary>
internal static class Ways
{
    /// <summary>Those in which only the right thing is done, so that nothing may be wrong.</summary>
    public const string AtOnce = "right at once", Twice = "touched twice", Held = "held", Pulled = "pulled a little", Brought = "brought to its place",
        Shown = "what the hand shows", Mended = "a mistake, and at once the right thing", AfterMistakes = "the right thing after three mistakes";

    /// <summary>Among all there is also the right thing, and that ends what is said of the wrong ones.</summary>
    public const string All = "everything touched";

    /// <summary>The same of names that begin or end so.</summary>
    public const string Half = "half ", AndThenRight = ", and then the right thing";

    private static readonly Action<WayChild>[] s_meddling = [MeddleWays.WithFriend, MeddleWays.WithPicture, MeddleWays.Stroke, MeddleWays.GoOnWithDone];

    /// <summary>On a pad each stroke writes something.</summary>
    public static Action<WayChild>[] Of(Move task) => task is Move.Write ? Answering(task) : [.. Answering(task), .. s_meddling];

    private static Action<WayChild>[] Answering(Move task) => task switch
    {
        Move.Tap => [TouchWays.Right, TouchWays.Slide, TouchWays.Twice, TouchWays.Hold, TouchWays.PullALittle, TouchWays.PullOntoWrong, MistakeWays.Err, TouchWays.Others, MistakeWays.Mend, MistakeWays.ErrAndTouchAll, HelpWays.Wait],
        Move.Type => [TouchWays.Right, TouchWays.Others, MistakeWays.Err, MistakeWays.Mend, MistakeWays.ErrAndTouchAll, HelpWays.Wait],
        Move.Drag => [TouchWays.Right, CarryWays.OnlyTouch, CarryWays.LeftOrAbove, CarryWays.CarryALittle, TakingOut.Try, MistakeWays.Err, CarryWays.RightOrBelow, MistakeWays.Mend, MistakeWays.ErrAndTouchAll, HelpWays.Wait],
        Move.Trace or Move.Scrub or Move.Hold or Move.Write => [TouchWays.Right, CarryWays.OnlyTouch, DrawWays.Partly, MistakeWays.Err, MistakeWays.ErrAndTouchAll, HelpWays.Wait],
        _ => [TouchWays.Right, TouchWays.All, HelpWays.Wait],
    };

    /// <summary>Whether the child acts while the task is still said.</summary>
    public static bool IsHasty(Action<WayChild> way) => way == TouchWays.Right || way == HelpWays.Wait;
}
