using System.Text.Json.Serialization;

namespace Tovana.Modules.LovoTTS;

/// <summary>What a speech service on the web is asked, and what it answers. It says more than this, which nobody needs here.</summary>
public static class LovoTtsModel
{
    /// <summary>What shall be spoken, how fast (1 is as usual), and by whom. What isn't said is left to the service.</summary>
    public sealed class TtsApiBody
    {
        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
        public float speed { get; set; }

        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
        public string? speakerStyle { get; set; }

        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
        public string? text { get; set; }

        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
        public string? speaker { get; set; }
    }

    /// <summary>A piece of work: how far it is, and then where each recording lies.</summary>
    public sealed record Root(string? id, string? status, int progress, Error? error, IReadOnlyList<Datum>? data);

    public sealed record Datum(string? status, string? text, string? speaker, IReadOnlyList<string>? urls, Error? error);

    public sealed record Error(string? code, string? message);

    /// <summary>A piece of work has begun.</summary>
    public sealed record AsyncTTSResponse(string? id, string? status, int progress);

    public sealed record TeamBillingInfo(Subscription? subscription);

    public sealed record Subscription(string? status, IReadOnlyList<Usage>? usage);

    /// <summary>How much was spoken, in thousandths of a second.</summary>
    public sealed record Usage(string? type, string? unit, string? amount);
}
