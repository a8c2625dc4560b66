namespace Tovana.Modules.Common.Plavo.Lecture;

/// <summary>A stage in which the child chooses how the lecture goes on.</summary>
public interface ISelectionStage
{
    /// <summary>The choice, from 0.</summary>
    int SelectIndex { get; }
}
