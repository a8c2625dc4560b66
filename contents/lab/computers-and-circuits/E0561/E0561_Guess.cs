namespace Tovana.Contents.Exp.E0561;

/// <summary>What somebody thinks is inside a computer. It lies in the laptop, and the child can play with it.</summary>
public abstract class E0561_Guess : Component
{
    public TellingThings things = null!;

    /// <summary>The key of the line that asks the child to touch something.</summary>
    public abstract string Request { get; }

    /// <summary>What is seen and heard when the child touches something.</summary>
    /// <param name="say">Says a line, and ends with it, or when the child goes on.</param>
    public abstract Task Tell(Node touched, Func<string, Task> say);
}
