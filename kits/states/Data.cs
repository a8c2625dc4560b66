namespace Tovana.Modules.Common.Trovik;

/// <summary>The stages of a game of states, and how long it waits where.</summary>
public class Data : ShareData
{
    public IReadOnlyList<Stage> stages = [];

    /// <summary>The seconds between two reminders.</summary>
    public float thinkInterval = 7;

    /// <summary>The seconds for which something draws attention.</summary>
    public float attentionDuration = 1;

    public float delayAfterAppearItems, delayAfterAllClear = 1;

    /// <summary>Seen where the child was right.</summary>
    public ParticleSystem? particle;

    /// <summary>Counted from 0.</summary>
    public int currStageIndex { get; private set; }

    public Stage currStage => stages[currStageIndex];

    public bool isFirstStage => currStageIndex == 0;

    public bool isLast => currStageIndex == stages.Count - 1;

    /// <summary>Goes on to the next stage, if there is one.</summary>
    public void UpdateCurrentStage() => currStageIndex = System.Math.Min(currStageIndex + 1, stages.Count - 1);

    public void PlayParticle(Vector2? pos = null) => particle?.PlayOnce(pos is { } place ? new(place, 0) : null);
}
