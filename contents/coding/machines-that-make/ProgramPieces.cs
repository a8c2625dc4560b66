namespace Tovana.Contents.Coding.MachinesThatMake;

/// <summary>What a program does at each place.</summary>
internal static class ProgramPieces
{
    /// <param name="goOn">The step that leads to the next place.</param>
    public static IReadOnlyList<T[]> Pieces<T>(this IReadOnlyList<T> program, T goOn) where T : struct, Enum
    {
        var ends = program.Index().Where(step => step.Item.Equals(goOn)).Select(static step => step.Index).Append(program.Count);
        var (pieces, first) = (new List<T[]>(), 0);
        foreach (var end in ends)
        {
            pieces.Add([.. program.Take(first..end)]);
            first = end + 1;
        }
        return pieces;
    }
}
