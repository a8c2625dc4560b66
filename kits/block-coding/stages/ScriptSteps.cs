namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>What holds for a whole script.</summary>
public static class ScriptSteps
{
    /// <summary>The commands one after the other, repeats written out.</summary>
    public static IEnumerable<Enum> WriteOut(this IEnumerable<ScriptStep> script) => script.SelectMany(static step => step.Unroll()).Select(static step => step.Command);
}
