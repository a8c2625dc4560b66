using System.Collections.Concurrent;

namespace Tovana.SchoolDebug.Robot;

/// <summary>Plays many lectures at once.</summary>
public static class SideBySide
{
    /// <summary>
    /// As many as there are cores. Else there would be more and more of them while others keep the computer busy, until no memory is left.
    /// One by one, since missions take ten times as long as the others.
    /// </summary>
    public static void Play<T>(IEnumerable<T> plays, Action<T> play) =>
        Parallel.ForEach(Partitioner.Create(plays, EnumerablePartitionerOptions.NoBuffering), new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, play);
}
