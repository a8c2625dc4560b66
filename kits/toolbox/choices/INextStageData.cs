namespace Tovana.Modules.Common.Plavo.Lecture;

/// <summary>A stage that may name the one that follows it.</summary>
public interface INextStageData
{
    /// <summary>
    /// Its place in the group, from 0; -1 for the next in order. An earlier one can come again when its <see cref="StageBase.DeactivateStage"/>
    /// only hides it.
    /// </summary>
    int SelectIndex { get; }

    /// <summary>Those that may follow: they are loaded while this one plays, so that the chosen one comes at once. Without any it is the next in order.</summary>
    IReadOnlyList<int> NextLoadStageIndex => [];
}
