/*
 * Hands out living copies while the wrapped container keeps counting in templates. NextStage and
 * GetStage ask it for a template and exchange that for its pooled copy, and setting CurrentStage
 * translates the copy back.
 */
namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom;

/// <summary>Makes each stage from its template when its turn comes near.</summary>
public sealed class PrefabStageContainer<T>(IStageContainer<T> templates, Node stageParent) : StageContainerDecorator<T>(templates) where T : StageBase
{
    private readonly Dictionary<T, T> _stagePool = [];
    private T? _currentStage;

    public override T? CurrentStage
    {
        get => _currentStage;
        set
        {
            _currentStage = value;
            // Searches by value, from copy to template; null or a stage that isn't pooled gives a
            // null key.
            Inner.CurrentStage = _stagePool.FirstOrDefault(entry => entry.Value == value).Key;
        }
    }

    public override T? NextStage() => GetInstantiatedStage(Inner.NextStage());

    public override T? GetStage(int index) => GetInstantiatedStage(Inner.GetStage(index));

    private T? GetInstantiatedStage(T? template)
    {
        if (template is null)
            return null;
        // A destroyed copy is made anew and replaces its entry.
        if (_stagePool.TryGetValue(template, out var stage) && stage.IsAlive)
            return stage;
        stage = template.Copy(stageParent);
        stage.SetUpIndex(template.Index, template.IsFirstStage, template.IsLastStage);
        return _stagePool[template] = stage;
    }
}
