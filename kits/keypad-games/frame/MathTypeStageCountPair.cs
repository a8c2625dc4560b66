using static Tovana.Modules.Common.Fennik.Staticfunction_Fennik;

namespace Tovana.Modules.Common.Fennik.Arithmetic;

/// <summary>A kind of question in a game.</summary>
/// <param name="type">Who asks it.</param>
/// <param name="stageCount">How many of them there are, unless the child's last game has changed that.</param>
/// <param name="draw">Draws its numbers, other ones than before.</param>
/// <param name="orders">How the numbers of the first ones stand; those of all others stand in any order.</param>
public sealed record MathTypeStageCountPair(
    Func<MathQuestion, FennikMathCommon> type,
    int stageCount,
    Func<ICollection<MathQuestion>, ResultType, MathQuestion> draw,
    params IReadOnlyList<ResultType> orders);
