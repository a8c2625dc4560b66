namespace Tovana.Modules.Common.Plavo.Lecture;

/// <summary>A stage that may name the one that follows it.</summary>
public interface INextStageData
{
    /// <summary>
    /// Its place in the group, from 0; -1 for the next in order. An earlier one can come again when its <see cref="StageBase.DeactivateStage"/>
    /// only hides it.
    /// </summary>
    int SelectIndex { get; }
}
