namespace Tovana.Lectures.Tests;

/// <summary>Hundreds of lectures take minutes: tells whoever waits how far it is, and each fault as soon as it is found.</summary>
/// <param name="how">How they are played.</param>
internal sealed class Progress(string how)
{
    private int _played;

    public void Tell(Lecture lecture, IEnumerable<string> faults)
    {
        foreach (var fault in faults)
            Console.WriteLine($"fault {lecture.Code}: {fault}");
        Console.WriteLine($"played {Interlocked.Increment(ref _played)} of {Chosen.Lectures.Count} lectures, {how}");
    }
}
