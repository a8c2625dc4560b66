/*
 * Tallies the answers of a stage in four observable counters, so that whoever subscribes hears of
 * each change. Both Add methods raise tryCount along with their own counter, which keeps it at the
 * sum of right and wrong answers.
 */
namespace Tovana.Common.Script.BaseFramework.Lecture;

/// <summary>Counts the answers in a stage.</summary>
public class StageResult : IDisposable
{
    public ObservableValue<int> consecutiveWrongCount { get; } = new(0);
    public ObservableValue<int> wrongCount { get; } = new(0);
    public ObservableValue<int> correctCount { get; } = new(0);
    public ObservableValue<int> tryCount { get; } = new(0);

    /// <summary>The mistakes that the child's record keeps.</summary>
    public int Retries => KeepsMistakes ? wrongCount.Value : 0;

    /// <summary>
    /// When false, Retries stays 0 although wrongCount goes on counting.
    /// </summary>
    internal bool KeepsMistakes { get; init; } = true;

    public void AddCorrectCount()
    {
        // A right answer ends the streak only: after two mistakes this falls from 2 to 0, while
        // wrongCount stays 2.
        consecutiveWrongCount.Value = 0;
        correctCount.Value++;
        tryCount.Value++;
    }

    public void AddWrongCount()
    {
        consecutiveWrongCount.Value++;
        wrongCount.Value++;
        tryCount.Value++;
    }

    public void Reset()
    {
        consecutiveWrongCount.Value = 0;
        wrongCount.Value = 0;
        correctCount.Value = 0;
        tryCount.Value = 0;
    }

    public virtual void Dispose()
    {
        consecutiveWrongCount.Dispose();
        wrongCount.Dispose();
        correctCount.Dispose();
        tryCount.Dispose();
        GC.SuppressFinalize(this);
    }
}
